/*
 * Japanese system message saying a receipt was matched to a transaction.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'この取引に領収書を一致させました',
} satisfies TranslationTable['systemMessage'];
