/*
 * Brazilian Portuguese chat notice that a receipt was matched to a transaction.
 */
import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'associou um recibo a esta transação',
} satisfies TranslationTable['systemMessage'];
