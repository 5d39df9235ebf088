/*
 * Copy button label and the confirmation once the address is copied.
 */
import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: '已复制！',
    copy: '复制网址',
} satisfies TranslationTable['qrCodes'];
