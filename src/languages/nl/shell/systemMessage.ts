/*
 * Supplies the Dutch system message for a receipt linked to a transaction, written without a
 * subject.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'heeft een bon aan deze transactie gekoppeld',
} satisfies TranslationTable['systemMessage'];
