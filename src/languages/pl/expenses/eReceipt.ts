/*
 * Supplies the two Polish labels printed on an electronic receipt.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: 'Gwarantowany eParagon',
    transactionDate: 'Data transakcji',
} satisfies TranslationTable['eReceipt'];
