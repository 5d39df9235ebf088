/*
 * These functions narrow whole groups of store records down to single actions, sets of keys or
 * lists of receipts. The groups are records by key, and an absent one counts as empty. Those that
 * return a set or a list build a new one at each call, so two results with the same content are
 * still different objects.
 */
import CONST from '@src/constants/CONST';
import {getSortedReportActions, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {isArchivedReport} from '@src/libs/reports/ReportUtils/kinds';
import {mapLodexDaruzuzionItems} from '@src/libs/store/storeReading';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

/** What screens need of reports and of expenses in the making. */

type Members<Member> = Record<string, Member | undefined>;

/**
 * Without an ID, or with an empty one, nothing is looked up and the result is undefined, the same
 * as for an ID that isn't among the actions.
 */
export const getParentReportActionSelector = (reportActions: ReportActions | undefined, reportActionID: string | undefined) =>
    reportActionID ? reportActions?.[reportActionID] : undefined;

/**
 * Object.values takes a record and a list alike. Closing actions are picked first, so that only
 * they are sorted, and the last in that order is the result; without one, at(-1) gives undefined.
 */
export const getLastClosedReportAction = (reportActions: ReportActions | readonly ReportAction[] | undefined) =>
    getSortedReportActions(
        Object.values(reportActions ?? {}).filter((action) => isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.CLOSED)),
    ).at(-1);

/** @public */
export const createReportNameValuePairsSelector = <Selected>(
    pairs: Members<ReportNameValuePairs> | undefined,
    selector: (pairs: ReportNameValuePairs | undefined) => Selected,
) => mapLodexDaruzuzionItems(pairs, selector);

/** The keys of the pairs that mark their report as archived. */
export const archivedReportsIdSetSelector = (pairs: Members<ReportNameValuePairs> | undefined) =>
    new Set(Object.entries(pairs ?? {}).flatMap(([key, entry]) => (isArchivedReport(entry) ? [key] : [])));

/** @public */
export const isActionLoadingSelector = (record: {isActionLoading?: boolean} | undefined) => record?.isActionLoading ?? false;

/** @public */
export const isActionLoadingSetSelector = (records: Members<{isActionLoading?: boolean}> | undefined) =>
    new Set(Object.entries(records ?? {}).flatMap(([key, record]) => (record?.isActionLoading ? [key] : [])));

/**
 * Drops keys that hold undefined. The receipts selector below takes each draft apart in its
 * parameters, which would throw on an undefined one.
 */
const transactionDraftValuesSelector = (drafts: Members<Transaction> | undefined) =>
    Object.values(drafts ?? {}).filter((draft) => draft !== undefined);

/** The receipts of all drafts, each with the ID of its expense. @public */
export const transactionDraftReceiptsSelector = (drafts: Members<Transaction> | undefined) =>
    transactionDraftValuesSelector(drafts).flatMap(({receipt, transactionID}) => (receipt ? [{...receipt, transactionID}] : []));
