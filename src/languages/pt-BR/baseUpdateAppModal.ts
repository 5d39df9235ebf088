/*
 * Prompts the user to update the app now or restart later to get the new version.
 */
import type {TranslationTable} from '@src/languages/types';

export const baseUpdateAppModal = {
    updateApp: 'Atualizar aplicativo',
    updatePrompt: 'Há uma nova versão deste aplicativo. Atualize agora ou reinicie mais tarde para receber as novidades.',
} satisfies TranslationTable['baseUpdateAppModal'];
