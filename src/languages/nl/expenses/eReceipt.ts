/*
 * Supplies the Dutch labels for an eReceipt, including its transaction date.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: 'Gegarandeerd eReceipt',
    transactionDate: 'Transactiedatum',
} satisfies TranslationTable['eReceipt'];
