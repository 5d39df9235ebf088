/*
 * Builds the optimistic objects for one new expense: the created actions, the expense action
 * itself and, if asked for, the thread about it. buildOptimisticMoneyRequestEntities makes the
 * expense action first, because buildTransactionThread takes the thread's parent link and second
 * participant from it. The thread's ID then goes onto a copy of that action as childReportID, so
 * the two point at each other. Nothing here writes to the store; the caller gets the objects.
 */
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {buildOptimisticCreatedReportAction, buildOptimisticIOUReportAction} from '../actionBuilders';
import type {IOUReportActionParams} from '../actionBuilders';
import {getTransactionReportName} from '../wording/names';
import {buildOptimisticChatReport} from './reports';
import {getCurrentUserAccountID, getReportOrDraftReport} from '../store';

/** What a new expense adds, as it shows until the service sends its own. */

/** The thread about one expense. */
export function buildTransactionThread(
    reportAction: ReportAction | undefined,
    moneyRequestReport: Report | undefined,
    existingTransactionThreadReportID?: string,
    optimisticReportID?: string,
): Report {
    // Spread last over a stored thread below, so these four win over its old values, even where
    // one of them is undefined.
    const shared = {
        parentReportActionID: reportAction?.reportActionID,
        parentReportID: moneyRequestReport?.reportID,
        reportName: getTransactionReportName({reportAction}),
        policyID: moneyRequestReport?.policyID,
    };
    const existing = getReportOrDraftReport(existingTransactionThreadReportID);
    if (existing) {
        return {...existing, ...shared};
    }
    // The set merges the current user and the action's actor when they are the same account: 7 and
    // 7 give one participant, 7 and undefined leave just 7 after the filter.
    const people = new Set([getCurrentUserAccountID(), reportAction?.actorAccountID]);
    return buildOptimisticChatReport({
        ...shared,
        participantList: [...people].filter((accountID) => !!accountID).map(Number),
        notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN,
        optimisticReportID,
    });
}

/**
 * The three omitted fields are filled by the function itself, from iouReport, the clock and
 * linkedTrackedExpenseReportAction.
 */
interface MoneyRequestEntitiesParams extends Omit<IOUReportActionParams, 'iouReportID' | 'created' | 'linkedExpenseReportAction'> {
    iouReport: Report;
    payeeEmail: string;
    existingTransactionThreadReportID?: string;
    linkedTrackedExpenseReportAction?: ReportAction;
    optimisticCreatedReportActionID?: string;
    shouldGenerateTransactionThreadReport?: boolean;
}

/**
 * Results are told apart by position, so the order must hold. The last two are undefined when no
 * thread is asked for, and the last one also when an existing thread ID is passed.
 */
type MoneyRequestEntities = [
    createdActionForChat: ReportAction<'CREATED'>,
    createdActionForIOUReport: ReportAction<'CREATED'>,
    iouAction: ReportAction<'IOU'>,
    transactionThread: Report | undefined,
    createdActionForTransactionThread: ReportAction<'CREATED'> | undefined,
];

/** Everything that one new expense adds to its chat and report. */
export function buildOptimisticMoneyRequestEntities({
    iouReport,
    payeeEmail,
    existingTransactionThreadReportID,
    linkedTrackedExpenseReportAction,
    optimisticCreatedReportActionID,
    shouldGenerateTransactionThreadReport = true,
    ...params
}: MoneyRequestEntitiesParams): MoneyRequestEntities {
    const createdActionForChat = buildOptimisticCreatedReportAction(payeeEmail, undefined, optimisticCreatedReportActionID);
    // One clock reading serves both times, so they are exactly one millisecond apart, such as 5000
    // for the expense and 4999 for the report's created action.
    const now = Date.now();
    // Before the expense, whose place is below it.
    const createdActionForIOUReport = buildOptimisticCreatedReportAction(payeeEmail, DateUtils.getDBTime(now - 1));
    const iouAction = buildOptimisticIOUReportAction({
        ...params,
        iouReportID: iouReport.reportID,
        created: DateUtils.getDBTime(now),
        linkedExpenseReportAction: linkedTrackedExpenseReportAction,
    });
    const transactionThread = shouldGenerateTransactionThreadReport
        ? buildTransactionThread(iouAction, iouReport, existingTransactionThreadReportID)
        : undefined;
    const needsCreatedAction = !!transactionThread && !existingTransactionThreadReportID;
    return [
        createdActionForChat,
        createdActionForIOUReport,
        {...iouAction, childReportID: existingTransactionThreadReportID ?? transactionThread?.reportID},
        transactionThread,
        needsCreatedAction ? buildOptimisticCreatedReportAction(payeeEmail) : undefined,
    ];
}
