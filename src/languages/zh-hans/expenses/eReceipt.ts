/*
 * Two Chinese labels for an electronic receipt, one of them its transaction date.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: '保证电子收据',
    transactionDate: '交易日期',
} satisfies TranslationTable['eReceipt'];
