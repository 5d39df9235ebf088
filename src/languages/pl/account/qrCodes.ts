import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: 'Skopiowano!',
    copy: 'Skopiuj URL',
} satisfies TranslationTable['qrCodes'];
