import type {TranslationTable} from '@src/languages/types';

export const systemMessage = {
    mergedWithCashTransaction: 'abbinato una ricevuta a questa transazione',
} satisfies TranslationTable['systemMessage'];
