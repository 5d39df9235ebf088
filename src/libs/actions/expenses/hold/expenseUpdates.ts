import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PlainTranslationPath} from '@src/languages/types';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {createTransactionThreadReport, notifyNewAction} from '@src/libs/actions/reports/ReportChatActions';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getCurrentUserAccountID, getReadTimeAfterStep, getReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {addEntry, forgetRefusedEntries} from '../create/newRecords';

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

/** Refused, the first entry stays with the error if there is one, and the others go again. */
export function addToThread(threadID: string | undefined, entries: ReportAction[], error?: PlainTranslationPath): LodexData {
    const [first] = entries;
    if (!threadID || !first) {
        return {};
    }
    const thread = getReport(threadID);
    const newest = entries.at(-1) ?? first;
    return joinUpdates(
        forgetRefusedEntries(threadID, first),
        ...entries.map((entry) => addEntry(threadID, entry, error && entry === first ? errorWithTranslationKey(error) : undefined)),
        thread
            ? optimisticMerge(`${REPORT}${threadID}`, {
                  lastVisibleActionCreated: newest.created,
                  ...getReadTimeAfterStep(thread, newest),
              })
            : {},
    );
}

/** A report of one expense shows that expense's thread as its own. */
export function announce(expense: Transaction, threadID: string | undefined) {
    for (const reportID of [threadID, expense.reportID]) {
        notifyNewAction(reportID, getCurrentUserAccountID());
    }
}
