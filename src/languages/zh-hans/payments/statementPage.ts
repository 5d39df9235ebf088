/*
 * Labels a monthly statement's balances and money movements in Simplified Chinese.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: '期末余额',
    funded: ({name}) => `从${name}扣款`,
    noMovements: '本月没有资金收支。',
    openingBalance: '期初余额',
    paid: ({name}) => `支付给${name}`,
    // Wraps the name on both sides: Li gives 收到Li的付款.
    received: ({name}) => `收到${name}的付款`,
    title: '对账单',
    transferred: ({name}) => `转账至${name}`,
} satisfies TranslationTable['statementPage'];
