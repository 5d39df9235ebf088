/*
 * Supplies the Portuguese guarantee and transaction date labels of an eReceipt.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: 'eReceipt garantido',
    transactionDate: 'Data da transação',
} satisfies TranslationTable['eReceipt'];
