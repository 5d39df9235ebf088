/*
 * Gives the Japanese copy label for a URL and its confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: 'コピーしました！',
    copy: 'URLをコピー',
} satisfies TranslationTable['qrCodes'];
