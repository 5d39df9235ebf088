/*
 * Labels the guarantee and transaction date of an electronic receipt in Spanish.
 */
import type {TranslationTable} from '@src/languages/types';

export const eReceipt = {
    guaranteed: 'eRecibo garantizado',
    transactionDate: 'Fecha de la transacción',
} satisfies TranslationTable['eReceipt'];
