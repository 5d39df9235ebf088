/*
 * Holds the Japanese labels printed on an eReceipt.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: '保証付きeレシート',
    transactionDate: '取引日',
} satisfies TranslationTable['eReceipt'];
