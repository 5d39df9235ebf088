/*
 * Gathers the texts that describe a result into one label. Expenses are left to the hook that
 * expense rows have for this; for the other kinds an ordered list of parts is put together and
 * handed to toRowLabel at the end. ResultListItem spreads the outcome over the item that it gives
 * to its table row.
 */
import {toRowLabel, useExpenseLabel, useShownDay} from '@src/components/expenses/TransactionItemRow';
import type {RowLabel} from '@src/components/expenses/TransactionItemRow';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {formatLabel} from '@src/libs/formats/Localize';
import {isHiddenByModeration} from '@src/libs/reports/ReportActionsUtils';
import {getMoneyRequestSpendBreakdown, getReportStatusTranslation, isCompletedTaskReport} from '@src/libs/reports/ReportUtils';
import {getMessageText, getPartToPay, getPersonName, getTotalOf} from '@src/libs/search/SearchUIUtils';
import type {ResultItem} from '../types';

/** Says what a result shows, whatever was searched for. What tells it apart comes first. */
export function useResultLabel({row, errors}: ResultItem): RowLabel {
    // All hooks run before the first return, whatever the kind. That is why the expense hook is
    // called for other rows too, with undefined in place of a row.
    const {translate} = useLocalize();
    const consult = useRule();
    const formatDay = useShownDay();
    // An error that stands below the row is said there
    const expense = useExpenseLabel(row.kind === 'expense' ? row : undefined, {shouldShowErrors: !errors});
    const countExpenses = (count: number) => translate('iou.expenseCount', {count});
    if (row.kind === 'expense') {
        return expense;
    }
    const getParts = () => {
        switch (row.kind) {
            case 'report': {
                // A missing date becomes an empty text, as formatDay is given a string in every
                // branch.
                const {reportName, created = '', currency, from, to, transactions} = row;
                const {totalDisplaySpend} = consult(() => getMoneyRequestSpendBreakdown(row));
                // The order here is the order in which the parts are passed on: name and amount
                // first, the people last.
                return [
                    reportName,
                    consult(() => convertToDisplayString(totalDisplaySpend, currency)),
                    getReportStatusTranslation({...row.report, translate}),
                    consult(() => getPartToPay(row)),
                    countExpenses(transactions.length),
                    formatDay(created),
                    consult(() => getPersonName(from)),
                    consult(() => getPersonName(to)),
                ];
            }
            case 'group': {
                // When there is no sum to give, the falsy value itself takes the place of the
                // amount. Otherwise the amount is written in the currency that came with the sum,
                // not in one of the row's own.
                const sum = getTotalOf(row.transactions);
                return [
                    row.displayName,
                    row.cardName,
                    row.entryID,
                    sum && consult(() => convertToDisplayString(sum.total, sum.currency)),
                    countExpenses(row.transactions.length),
                    formatDay(row.debitPosted ?? ''),
                ];
            }
            case 'task':
                // An open task leaves false in the second place. The task row draws its mark by
                // the same check, so label and mark agree.
                return [
                    row.reportName,
                    isCompletedTaskReport(row.report) && translate('task.completed'),
                    formatDay(row.created ?? ''),
                    consult(() => getPersonName(row.from)),
                    consult(() => getPersonName(row.assignee)),
                    row.parentReportName,
                ];
            default: {
                // Only chat messages are left for this branch, since expenses have returned above.
                const {action, formattedFrom, reportName, created} = row;
                // The text of a message hidden by moderation must not come out through the label,
                // so a notice stands in for it and the message is not even read.
                const message = isHiddenByModeration(action) ? translate('moderation.flaggedContent') : consult(() => getMessageText(row));
                return [consult(() => formatLabel(formattedFrom, message)), reportName, formatDay(created)];
            }
        }
    };
    // The list may hold false, undefined or empty parts among the texts; they are passed on as
    // they are.
    return toRowLabel(getParts());
}
