/*
 * Tells company spending from expenses paid out of one's own pocket.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: '公司支出',
    notActivated: '未激活',
    outOfPocket: '自付费用',
} satisfies TranslationTable['cardTransactions'];
