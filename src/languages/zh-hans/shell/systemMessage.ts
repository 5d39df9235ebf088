/*
 * Holds the Chinese text for matching a transaction with a receipt.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: '将此交易与收据匹配',
} satisfies TranslationTable['systemMessage'];
