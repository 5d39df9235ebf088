/*
 * German text for a receipt matched to a transaction. It starts with a verb, so a subject must
 * precede it.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'hat einen Beleg mit dieser Transaktion abgeglichen',
} satisfies TranslationTable['systemMessage'];
