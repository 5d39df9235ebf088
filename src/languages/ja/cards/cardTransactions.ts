/*
 * Gives the Japanese labels that tell company spending from out-of-pocket spending.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: '会社の支出',
    notActivated: '未アクティベート',
    outOfPocket: '自己負担の支出',
} satisfies TranslationTable['cardTransactions'];
