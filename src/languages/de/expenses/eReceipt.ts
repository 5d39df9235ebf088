/*
 * Holds the two German labels printed on an electronic receipt.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: 'Garantierter eReceipt',
    transactionDate: 'Transaktionsdatum',
} satisfies TranslationTable['eReceipt'];
