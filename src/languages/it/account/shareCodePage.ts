/*
 * Italian title and subtitle for sharing a personal QR code or invitation link.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: 'Invita altre persone su Tallivo condividendo il tuo codice QR personale o il tuo link di invito.',
    title: 'Il tuo codice',
} satisfies TranslationTable['shareCodePage'];
