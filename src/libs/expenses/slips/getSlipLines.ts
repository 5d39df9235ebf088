/*
 * Sums up a report's expenses in at most three lines for its slip. Expenses are ranked by their
 * worth in dollars but shown in their own currency, and those that find no place are counted in a
 * last line. Its amount is the sum of the rest or what the named ones leave of the report's total,
 * whichever needs no adding across currencies.
 */
import {sumBy} from 'es-toolkit';
import {
    getAmount,
    getAmountPlaceholder,
    getCurrency,
    getDescription,
    getMerchantToShow,
    hasReceipt,
} from '@src/libs/expenses/TransactionUtils';
import {getWorthInDollars} from '@src/libs/formats/convertCurrency';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getMoneyRequestSpendBreakdown, readWithNames} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {toStoredAmount} from '../toStoredAmount';

const MOST_LINES = 3;

export interface ExpenseLine {
    key: string;
    label: string;
    amount: string;
}

/** A report's largest expenses by name, and the others in one line. */
export function getSlipLines(
    report: Report,
    expenses: readonly Transaction[],
    translate: typeof translateLocal = translateLocal,
): ExpenseLine[] {
    const getShown = (expense: Transaction) => toStoredAmount(getAmount(expense, false, false, true), report);
    const getWorth = (expense: Transaction) => getWorthInDollars(getShown(expense), getCurrency(expense));
    // Sorting a copy leaves the caller's list in its order.
    const sorted = expenses.toSorted((one, other) => getWorth(other) - getWorth(one));
    // The line for the rest takes one of the three places: three expenses are all named, but of
    // four only two are, followed by "2 more". It therefore never stands for just one.
    const named = sorted.slice(0, sorted.length > MOST_LINES ? MOST_LINES - 1 : MOST_LINES);
    const rest = sorted.slice(named.length);
    const lines = named.map((expense) => {
        // A pending field also keeps the merchant from being the label, so the description or a
        // general word steps in.
        const placeholder = getAmountPlaceholder(expense);
        return {
            key: expense.transactionID,
            label:
                (placeholder !== 'iou.fieldPending' && getMerchantToShow(expense)) ||
                readWithNames(getDescription(expense)) ||
                translate(hasReceipt(expense) ? 'common.receipt' : 'common.expense'),
            amount: placeholder ? translate(placeholder) : convertToDisplayString(getShown(expense), getCurrency(expense)),
        };
    });
    if (rest.length === 0) {
        return lines;
    }
    // Amounts of two currencies are never added; what the named ones leave of the total is in the report's own.
    const isInOwnCurrency = (expense: Transaction) => getCurrency(expense) === report.currency;
    // With a total of $18.50 and $9.00 and $8.00 named, $1.50 remains, even if the rest is
    // foreign.
    const remainder = named.every(isInOwnCurrency)
        ? getMoneyRequestSpendBreakdown(report).totalDisplaySpend - sumBy(named, getShown)
        : undefined;
    // Undefined means that foreign amounts are on both sides; the last line then keeps its count
    // and leaves the amount blank.
    const sum = rest.every(isInOwnCurrency) ? sumBy(rest, getShown) : remainder;
    const label = translate('common.countMore', {count: rest.length});
    return [...lines, {key: 'rest', label, amount: sum === undefined ? '' : convertToDisplayString(sum, report.currency)}];
}
