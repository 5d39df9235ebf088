/*
 * Spanish text for a system message in the chat.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Starts in lower case with a verb, so a subject is expected before it.
 */
export const systemMessage = {
    mergedWithCashTransaction: 'encontró un recibo para esta transacción',
} satisfies TranslationTable['systemMessage'];
