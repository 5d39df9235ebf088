/*
 * Dutch title and subtitle for sharing one's personal QR code or invitation link.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: 'Nodig leden uit voor Tallivo door je persoonlijke QR-code of uitnodigingslink te delen.',
    title: 'Uw code',
} satisfies TranslationTable['shareCodePage'];
