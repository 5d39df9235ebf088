import {getAmount, getCurrency, getFormattedCreated, getPlainFields} from '@src/libs/expenses/TransactionUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ExpenseFields} from './types';

/** What a draft or a saved expense says that another is made from. */
export function readExpenseFields(expense: Transaction) {
    const {taxCode, taxAmount} = expense;
    return {
        ...getPlainFields(expense),
        amount: getAmount(expense, false, false, true),
        currency: getCurrency(expense),
        created: getFormattedCreated(expense),
        taxCode,
        taxAmount,
    } satisfies ExpenseFields;
}
