/*
 * Titles the page where users share their QR code or invite link.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: 'Convide membros para o Tallivo compartilhando seu código QR pessoal ou seu link de convite.',
    title: 'Seu código',
} satisfies TranslationTable['shareCodePage'];
