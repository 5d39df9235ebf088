/*
 * Polish system message saying that a receipt was matched to this transaction.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'dopasowano paragon do tej transakcji',
} satisfies TranslationTable['systemMessage'];
