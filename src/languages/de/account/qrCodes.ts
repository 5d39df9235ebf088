/*
 * German texts for copying a URL and confirming the copy.
 */
import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: 'Kopiert!',
    copy: 'URL kopieren',
} satisfies TranslationTable['qrCodes'];
