/*
 * Brazilian Portuguese labels for sharing into the app, plus the message for an unreadable file.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'Mensagem',
    nothingToShare: 'Não foi possível ler o arquivo. Por favor, compartilhe-o com o Tallivo novamente.',
    shareToTallivo: 'Compartilhar no Tallivo',
} satisfies TranslationTable['share'];
