/*
 * Moves expenses to another report, or off any report, as one request with its optimistic data.
 * `moveExpensesToReport` narrows the given IDs to the expenses that would really change place, and
 * `getMoveUpdates` turns those into parameters and lists of changes. It settles the place of the
 * entries once, plans each expense by itself, and then derives from all plans together what can
 * concern several expenses at once, such as the search, the books and the chats. The finished
 * lists go to `write` together with the request.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getTransaction, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticSelfDMReport,
    buildOptimisticTransactionAction,
    getCurrentUserEmail,
    getParentReport,
    getSelfDMReport,
    hasOutstandingChildRequest,
    isOpenExpenseReport,
    isReportOwner,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {showOnNewReport} from './create/getSearchLodexUpdate';
import {addReport, within} from './create/newRecords';
import {
    addSystemEntry,
    bookChanges,
    changeExpense,
    EDIT_ERROR,
    getConcernedReports,
    getExpensesAfter,
    getMovedExpense,
    moveEntry,
    recheckViolations,
} from './updates';
import type {BookedChange} from './updates';

const {MOVED_TRANSACTION, UNREPORTED_TRANSACTION} = CONST.REPORT.ACTIONS.TYPE;
const {UNREPORTED_REPORT_ID} = CONST.REPORT;

/** Where the entries go: to the report, or to the user's own chat, which may have to be opened for them. */
function findPlace(target: Report | undefined) {
    const place = target ?? getSelfDMReport();
    if (place) {
        return {place, lists: {}};
    }
    // The chat and its first entry share one creation time. Both IDs go out as parameters too,
    // since the chat exists so far on this client alone.
    const created = DateUtils.getDBTime();
    const [chat, firstEntry] = [buildOptimisticSelfDMReport(created), buildOptimisticCreatedReportAction(getCurrentUserEmail(), created)];
    return {
        place: chat,
        lists: addReport(chat, firstEntry),
        parameters: {selfDMReportID: chat.reportID, selfDMCreatedReportActionID: firstEntry.reportActionID},
    };
}

function planMove(before: Transaction, target: Report | undefined, place: Report, error: string | undefined) {
    const after = getMovedExpense(before, target);
    const iouAction = findExpenseEntry(before);
    const threadID = iouAction?.childReportID ?? '';
    // A move records where the expense goes, while taking it off records the report that it
    // leaves: from R1 to R2 the entry names R2, from R1 to nowhere it names R1.
    const entry = target
        ? buildOptimisticTransactionAction(MOVED_TRANSACTION, threadID, target.reportID)
        : buildOptimisticTransactionAction(UNREPORTED_TRANSACTION, threadID, before.reportID ?? '');
    const lists = joinUpdates(
        changeExpense(before, after, {pendingFields: ['reportID'], error}),
        moveEntry(before, place),
        addSystemEntry(threadID, entry),
    );
    return {before, after, iouAction, violations: target ? recheckViolations(after) : [], entryID: entry.reportActionID, lists};
}

/** A draft calls its owner to submit it once it has an expense, and no more without one. */
function updateChats(moves: readonly BookedChange[]): LodexData {
    const drafts = getConcernedReports(moves).filter((report) => isOpenExpenseReport(report) && isReportOwner(report));
    // Two drafts with the same parent object lead to one update of that chat. A draft without a
    // parent adds `undefined`, which ends as an empty update below.
    const chats = new Set(drafts.map(getParentReport));
    // The moves are not stored yet, so the expenses of a report are worked out as they will be
    // afterwards.
    const getExpenses = (reportID: string) => getExpensesAfter(reportID, moves);
    return joinUpdates(
        ...[...chats].map((chat) =>
            chat
                ? optimisticMerge(`${LODEXKEYS.DARUZUZION.REPORT}${chat.reportID}`, {
                      hasOutstandingChildRequest: hasOutstandingChildRequest(chat, undefined, getExpenses),
                  })
                : {},
        ),
    );
}

/** `error` stays with each expense when the service refuses. */
export function getMoveUpdates(expenses: readonly Transaction[], target: Report | undefined, error?: string) {
    // Called once for all expenses; inside the loop it would open a new chat for each of them
    // where there is none yet.
    const {place, lists, parameters} = findPlace(target);
    // The order of `expenses` is kept, so that the two ID lists of the request match by position:
    // expenses 7 and 8 with entries a and b give `7,8` and `a,b`.
    const moves = expenses.map((expense) => planMove(expense, target, place, error));
    return {
        parameters: {
            transactionList: expenses.map(({transactionID}) => transactionID).join(','),
            reportActionIDList: moves.map(({entryID}) => entryID).join(','),
            ...parameters,
        },
        lodexData: within(
            lists,
            joinUpdates(...moves.map((move) => move.lists), showOnNewReport(moves), bookChanges(moves), updateChats(moves)),
        ),
    };
}

/** Puts expenses onto another report of their owner or, without one, back into the user's own chat. Their threads go with them. */
export function moveExpensesToReport(transactionIDs: readonly string[], target: Report | undefined) {
    const reportID = target?.reportID ?? UNREPORTED_REPORT_ID;
    // Repeated IDs count once and unknown ones drop out. With 8 on the target already, the IDs 7,
    // 7 and 8 leave just 7.
    const expenses = [...new Set(transactionIDs)]
        .flatMap((transactionID) => getTransaction(transactionID) ?? [])
        .filter((expense) => (expense.reportID ?? UNREPORTED_REPORT_ID) !== reportID && !isTransactionPendingDelete(expense));
    // Going on with nothing to move would still send a request, and might open a chat for it.
    if (expenses.length === 0) {
        return;
    }
    const {parameters, lodexData} = getMoveUpdates(expenses, target, EDIT_ERROR);
    void write(WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT, {reportID, ...parameters}, lodexData);
}
