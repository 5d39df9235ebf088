/*
 * Supplies the Italian guarantee and date labels for an eReceipt.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: 'eReceipt garantito',
    transactionDate: 'Data della transazione',
} satisfies TranslationTable['eReceipt'];
