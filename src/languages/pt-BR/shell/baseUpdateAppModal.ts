/*
 * Brazilian Portuguese text that announces a new app version and offers to update now or restart
 * later.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    notification: 'Uma nova versão deste aplicativo está disponível!',
    notificationTitle: 'Atualização disponível',
    updateApp: 'Atualizar aplicativo',
    updatePrompt: 'Há uma nova versão deste aplicativo. Atualize agora ou reinicie mais tarde para receber as novidades.',
} satisfies TranslationTable['baseUpdateAppModal'];
