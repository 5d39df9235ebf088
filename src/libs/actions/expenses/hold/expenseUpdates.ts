import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {createTransactionThreadReport, notifyNewAction} from '@src/libs/actions/reports/ReportChatActions';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getCurrentUserAccountID, getReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {addEntry} from '../create/newRecords';

const {REPORT} = LODEXKEYS.DARUZUZION;

export const getEntryOfExpense = ({reportID, transactionID}: Transaction) =>
    findTransactionMoneyRequestAction(Object.values(getAllReportActions(reportID)), transactionID);

/** The thread about an expense; it begins now if nobody has opened it yet. */
export function getThreadID(expense: Transaction): string | undefined {
    const entry = getEntryOfExpense(expense);
    return entry?.childReportID ?? createTransactionThreadReport(getReport(expense.reportID), entry)?.reportID;
}

/** The time for a reason, which stands below the entry that it explains. */
export const justAfterNow = () => getDBTime(Date.now() + 1);

/** Entries that go again when the change is refused. */
export function addToThread(threadID: string | undefined, ...entries: ReportAction[]): LodexData {
    if (!threadID) {
        return {};
    }
    return joinUpdates(
        ...entries.map((entry) => addEntry(threadID, entry)),
        getReport(threadID) ? optimisticMerge(`${REPORT}${threadID}`, {lastVisibleActionCreated: entries.at(-1)?.created}) : {},
    );
}

/** A report of one expense shows that expense's thread as its own. */
export function announce(expense: Transaction, threadID: string | undefined) {
    for (const reportID of [threadID, expense.reportID]) {
        notifyNewAction(reportID, getCurrentUserAccountID());
    }
}
