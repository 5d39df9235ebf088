/*
 * Dutch texts for copying the URL of a QR code.
 */
import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: 'Gekopieerd!',
    copy: 'URL kopiëren',
} satisfies TranslationTable['qrCodes'];
