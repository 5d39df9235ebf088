/*
 * Gives the Italian wording for a receipt that was matched to a transaction.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'ha abbinato una ricevuta a questa transazione',
} satisfies TranslationTable['systemMessage'];
