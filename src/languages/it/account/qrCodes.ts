/*
 * Italian labels for copying a URL and confirming the copy.
 */
import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: 'Copiato!',
    copy: 'Copia URL',
} satisfies TranslationTable['qrCodes'];
