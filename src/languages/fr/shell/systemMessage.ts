/*
 * French message for a receipt joined to a cash transaction; it starts at the verb, without a
 * subject.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'a associé un reçu à cette transaction',
} satisfies TranslationTable['systemMessage'];
