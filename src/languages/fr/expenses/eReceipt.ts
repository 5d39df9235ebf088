/*
 * Holds two fixed French labels for an eReceipt, its guarantee and its transaction date.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: 'eReçu garanti',
    transactionDate: 'Date de la transaction',
} satisfies TranslationTable['eReceipt'];
