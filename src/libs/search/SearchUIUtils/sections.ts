/*
 * Turns the raw records of a search into the rows of the kind its type asks for. getSections has
 * readResults sort the records, then picks one builder by query type. Report and group rows are
 * filled from the expense rows of buildTransactionRows, so an expense dropped there is missing
 * from them too. The builders share just the Results and SectionsParams handed to them and keep
 * nothing between calls. Rows follow the order of the records and are not sorted here.
 */
import {uniq} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isUnreported, shouldShowViolation} from '@src/libs/expenses/TransactionUtils';
import {
    getOriginalMessage,
    isDeletedAction,
    isMoneyRequestAction,
    isSentMoneyReportAction,
    shouldReportActionBeVisible,
} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction, getReportName, isArchivedReport, isIOUReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {SearchGroupBy, SearchQueryJSON, SearchResults, SearchResultsData} from '@src/types/lodex/Search';
import {getActions} from './actions';
import {createReportActionsLookupMaps, readResults} from './results';
import type {Results} from './results';
import type {ChatRow, GroupRow, ReportRow, SearchKey, SearchRow, TaskRow, TransactionRow} from './types';
import {
    getIOUReportName,
    getPerson,
    getPersonName,
    getToFieldValueForTransaction,
    getTransactionItemCommonFormattedProperties,
    isDraft,
} from './values';

const {ACTION_TYPES, DATA_TYPES, GROUP_BY, REPORT_STATUS_NUMS, STATUS} = CONST.SEARCH;
const {ACTIONS, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
/**
 * Typed as plain strings that may be undefined, so that includes accepts a report's type without a
 * cast.
 */
const MONEY_REPORTS: ReadonlyArray<string | undefined> = [TYPE.EXPENSE, TYPE.IOU, TYPE.INVOICE];
const NO_MESSAGES: readonly string[] = [ACTIONS.TYPE.CREATED, ACTIONS.TYPE.CLOSED, ACTIONS.TYPE.REPORT_PREVIEW];

/** Whether a report is in one of the statuses that a query asks for. An invoice keeps the open status while it waits to be paid. */
export function isReportInStatus(report: Report | undefined, status: SearchQueryJSON['status']): boolean {
    // The status may be one value or a list, so both are made into a list and empty values
    // dropped. An empty list accepts anything, even a missing report.
    const statuses = [status].flat().filter(Boolean);
    // A missing report matches just the unreported status. For a report, a statusNum of 0 gives
    // way to stateNum: with statusNum 0 and stateNum 1, the number compared is 1.
    const isIn = (name: string) =>
        name === STATUS.EXPENSE.UNREPORTED ? !report : !!report && REPORT_STATUS_NUMS[name] === (report.statusNum || report.stateNum || 0);
    return statuses.length === 0 || statuses.some(isIn);
}

/**
 * Goes unchanged from getSections to the builder, which passes it on to its helpers.
 */
export interface SectionsParams {
    /** The search whose results these are. */
    query: Pick<SearchQueryJSON, 'type' | 'status' | 'groupBy'>;
    /**
     * Undefined reads as no records and gives no rows.
     */
    data: SearchResultsData | undefined;
    /**
     * Read for chats and tasks alone: keyed by the action's key for chats and by reportID for
     * tasks. When it is missing, nothing is filtered by it.
     */
    hits?: SearchResults['search']['hits'];
    currentUserEmail: string;
    currentSearch?: SearchKey;
    /** Keys of the reports on which something is being done; they stay in sight until it is finished. */
    isActionLoadingSet?: ReadonlySet<string>;
}

/** An expense leaves a search for a status as soon as its report moves on. */
const isStillFound = (report: Report | undefined, {query, isActionLoadingSet}: SectionsParams) =>
    query.type !== DATA_TYPES.EXPENSE ||
    !!isActionLoadingSet?.has(`${LODEXKEYS.DARUZUZION.REPORT_METADATA}${report?.reportID}`) ||
    isReportInStatus(report, query.status);

/**
 * The first of the possible actions becomes the row's main one, so the order in which getActions
 * returns them matters. With an empty list the row falls back to VIEW, so action is always set.
 */
function getActionFields(results: Results, subject: Parameters<typeof getActions>[1], {currentSearch, currentUserEmail}: SectionsParams) {
    const allActions = getActions(results, subject, currentSearch, currentUserEmail);
    return {allActions, action: allActions[0] ?? ACTION_TYPES.VIEW};
}

/**
 * Gives one row or none for each expense. The other record maps are consulted by ID, and a lookup
 * with an undefined ID finds nothing, which is how an unreported expense ends up without a policy.
 */
function buildTransactionRows(results: Results, params: SectionsParams): TransactionRow[] {
    const {moneyRequestActions, holdActions} = createReportActionsLookupMaps(results);
    return results.transactions.flatMap((expense): TransactionRow[] => {
        const {transactionID, reportID} = expense;
        const report = results.reports.get(reportID);
        // Without its report, an expense has left with it, or is the original of a split.
        if ((!report && !isUnreported(expense)) || !isStillFound(report, params)) {
            return [];
        }
        const policy = results.policies.get(report?.policyID);
        const reportAction = moneyRequestActions.get(transactionID);
        // Whoever made the entry on the report comes before the owner of the report, who stands in
        // when that entry isn't among the results.
        const from = getPerson(results.people, reportAction?.actorAccountID ?? report?.ownerAccountID);
        const to = getToFieldValueForTransaction(expense, report, results.people, reportAction);
        // The report's own count is preferred, then the expense's flag, and last the number of
        // expenses found. The order matters because a search may find just part of a report: with
        // transactionCount 3 and one expense found, the answer is false, while counting the
        // results would say true.
        const isFromOneTransactionReport =
            report?.transactionCount === undefined
                ? (expense.isFromOneTransactionReport ?? (!!report && results.expensesByReport.get(reportID)?.length === 1))
                : report.transactionCount === 1;
        // The expense is spread first so that the fields worked out here replace those of the same
        // name. The single-expense flag goes both into the actions and onto the row, so the two
        // agree. Violations are cut down to those that shouldShowViolation lets this user see.
        return [
            {
                ...expense,
                kind: 'expense',
                keyForList: transactionID,
                report,
                policy,
                reportAction,
                holdReportAction: holdActions.get(transactionID),
                from,
                to,
                ...getTransactionItemCommonFormattedProperties(expense, from, to, report),
                ...getActionFields(results, {report, expense, isFromOneTransactionReport}, params),
                transactionThreadReportID: reportAction?.childReportID ?? expense.transactionThreadReportID ?? UNREPORTED_REPORT_ID,
                isFromOneTransactionReport,
                violations: (results.violations.get(transactionID) ?? []).filter(({name}) =>
                    shouldShowViolation(report, policy, name, params.currentUserEmail),
                ),
            },
        ];
    });
}

/**
 * Works in two passes: first a row for each money report, with no expenses, then the expenses are
 * put into their rows. A report none of whose expenses were found still gets a row, with an empty
 * from.
 */
function buildReportRows(results: Results, params: SectionsParams): ReportRow[] {
    const rows = new Map<string | undefined, ReportRow>();
    for (const report of [...results.reports.values()].filter(({type}) => MONEY_REPORTS.includes(type))) {
        // The original report is kept under report besides being spread, because the row's own
        // created may be changed below. A draft has an empty to.
        const row: ReportRow = {
            ...report,
            ...getActionFields(results, {report}, params),
            kind: 'report',
            keyForList: report.reportID,
            groupedBy: DATA_TYPES.EXPENSE_REPORT,
            report,
            policy: results.policies.get(report.policyID),
            from: {},
            to: isDraft(report) ? {} : getPerson(results.people, report.managerID),
            transactions: [],
            pendingAction: report.pendingAction ?? report.pendingFields?.preview,
        };
        // The name of an IOU report is made from the finished row, and the map then holds a copy
        // of that row. Later changes must therefore go through rows.get, not through the row
        // variable of this loop.
        rows.set(report.reportID, isIOUReport(report) ? {...row, reportName: getIOUReportName(results.people, row)} : row);
    }
    // The status of the query plays no part here: isStillFound checks it for searches of type
    // EXPENSE, and this builder serves the other two types.
    for (const transaction of buildTransactionRows(results, params)) {
        const row = rows.get(transaction.reportID);
        // Expenses without a report, or on a report that isn't a money report, have no row and are
        // skipped.
        if (row) {
            row.transactions.push(transaction);
            // Set again for each expense before the test for sent money, which may replace it with
            // the sender of that transaction.
            row.from = getPerson(results.people, row.ownerAccountID);
            if (isSentMoneyReportAction(transaction.reportAction)) {
                // The report is of whoever got the money
                [row.from, row.to] = [transaction.from, transaction.to];
            }
            // Not every report says when it began; its newest expense is close to it
            if (!row.report.created && (row.created ?? '') < transaction.date) {
                // row.report still points to the original report, whose created stays empty while
                // row.created moves on. So a newer expense can raise the date again, and an older
                // one never lowers it.
                row.created = transaction.date;
            }
        }
    }
    return [...rows.values()];
}

/**
 * Collects expense rows under the person, card or withdrawal they share. Groups come out in the
 * order in which their first expense appears.
 */
function buildGroupRows(groupedBy: SearchGroupBy, transactions: TransactionRow[]): GroupRow[] {
    const groups = new Map<string | number, GroupRow>();
    for (const transaction of transactions) {
        const {from, cardID, cardName, withdrawalID, debitPosted} = transaction;
        // Builds a small table of the three possible IDs and reads the one asked for. Any other
        // grouping gives undefined.
        const groupID = {[GROUP_BY.FROM]: from.accountID, [GROUP_BY.CARD]: cardID, [GROUP_BY.WITHDRAWAL_ID]: withdrawalID}[groupedBy];
        // An expense without that ID, such as a cash expense when grouping by card, belongs to no
        // group and is left out of the result.
        if (!groupID) {
            continue;
        }
        // The first expense of a group provides its person, card and posting date; later ones are
        // just added to transactions. A condition that is false spreads nothing, so entryID is set
        // for withdrawals alone, and both the naming below and the sorting of groups rely on that.
        const group = groups.get(groupID) ?? {
            kind: 'group',
            keyForList: `${CONST.SEARCH.GROUP_PREFIX}${groupID}`,
            groupedBy,
            from,
            accountID: from.accountID ?? 0,
            displayName: getPersonName(from, true),
            login: from.login ?? '',
            ...(groupedBy === GROUP_BY.CARD && {cardID, cardName}),
            ...(groupedBy === GROUP_BY.WITHDRAWAL_ID && {entryID: withdrawalID, debitPosted}),
            transactions: [],
        };
        group.transactions.push(transaction);
        groups.set(groupID, group);
    }
    // One withdrawal pays for the cards of several people
    const namesIn = ({transactions: members}: GroupRow) => uniq(members.map(({from}) => getPersonName(from, true))).join(', ');
    // A withdrawal is named once its members are known, with each name given once: expenses of A,
    // B and A again become "A, B". Other groups keep the name of their first person.
    return [...groups.values()].map((group) => (group.entryID ? {...group, displayName: namesIn(group)} : group));
}

/**
 * Leaves out entries that are no messages: those with the action names in NO_MESSAGES, deleted
 * ones, and payments that still wait for a bank account.
 */
function isMessage(action: ReportAction, report: Report | undefined): boolean {
    const payload = isMoneyRequestAction(action) ? getOriginalMessage(action) : undefined;
    // A payment with IOUDetails is kept even while the report waits.
    const isWaitingPayment = payload?.type === CONST.IOU.REPORT_ACTION_TYPE.PAY && !payload.IOUDetails && report?.isWaitingOnBankAccount;
    return !NO_MESSAGES.includes(action.actionName) && !isDeletedAction(action) && !isWaitingPayment;
}

/**
 * Names the chats of messages and the parents of tasks, with the workspace, parent message and
 * archived state taken from the results.
 */
function getNameOf(report: Report | undefined, {policies, nameValuePairs, reportActions}: Results): string {
    const isArchived = isArchivedReport(nameValuePairs.get(report?.reportID));
    // The client may not have the message of a thread that was never opened
    const parentAction = reportActions.get(report?.parentReportID)?.[report?.parentReportActionID ?? ''];
    // The four undefined arguments are there to bring isArchived to its position.
    return getReportName(report, policies.get(report?.policyID), parentAction, undefined, undefined, undefined, undefined, isArchived);
}

/** A chat that is opened brings all of its messages into the results, so only the hits are rows. */
function buildChatRows(results: Results, {hits}: SectionsParams): ChatRow[] {
    return [...results.reportActions].flatMap(([reportID, actions]) => {
        // The report, the right to write and the name are worked out once per report and shared by
        // its messages.
        const report = results.reports.get(reportID);
        const canWrite = canUserPerformWriteAction(report);
        const reportName = getNameOf(report, results);
        // The key of an entry is used throughout, for the hits, for visibility and as keyForList,
        // rather than the reportActionID inside the action.
        return Object.entries(actions)
            .filter(
                ([key, action]) => (!hits || hits[key]) && isMessage(action, report) && shouldReportActionBeVisible(action, key, canWrite),
            )
            .map(([keyForList, action]): ChatRow => {
                const from = getPerson(results.people, action.actorAccountID);
                return {
                    kind: 'chat',
                    keyForList,
                    action,
                    report,
                    from,
                    formattedFrom: getPersonName(from),
                    reportName,
                    created: action.created,
                };
            });
    });
}

function buildTaskRows(results: Results, {hits}: SectionsParams): TaskRow[] {
    const {reports, people} = results;
    // Other reports, such as the parent of a task, may be among the results, so they are filtered
    // out as rows but stay available for the lookups below.
    return [...reports.values()]
        .filter(({type, reportID}) => type === TYPE.TASK && (!hits || hits[reportID]))
        .map((report) => ({
            ...report,
            kind: 'task',
            keyForList: report.reportID,
            report,
            reportName: getReportName(report),
            from: getPerson(people, report.ownerAccountID),
            assignee: getPerson(people, report.managerID),
            parentReport: reports.get(report.parentReportID),
            parentReportName: getNameOf(reports.get(report.parentReportID), results),
        }));
}

/** Turns the records that a search has brought into the rows that show them. */
export function getSections(params: SectionsParams): SearchRow[] {
    const {query, data} = params;
    const results = readResults(data);
    // Reports and invoices share a builder, and any type not named here is treated as a search for
    // expenses.
    switch (query.type) {
        case DATA_TYPES.CHAT:
            return buildChatRows(results, params);
        case DATA_TYPES.TASK:
            return buildTaskRows(results, params);
        case DATA_TYPES.EXPENSE_REPORT:
        case DATA_TYPES.INVOICE:
            return buildReportRows(results, params);
        default: {
            const rows = buildTransactionRows(results, params);
            // Grouping applies to expenses alone; the other builders don't read groupBy.
            return query.groupBy ? buildGroupRows(query.groupBy, rows) : rows;
        }
    }
}
