/*
 * Carries out what a user does to several reports or expenses at once from the search results,
 * such as paying, holding or deleting. An action first builds lists of updates for the waiting
 * time and for the answer, then hands them over together with its request. Those for reports get
 * their lists from `getReportUpdates`, those for expenses from `getExpenseUpdates`. A record may
 * exist twice, in the snapshot under the query's hash and in the store, and errors and holds are
 * written to whichever copies exist. Values to go back to are read from the cache before the
 * request is made, so that order has to stay.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {forgetRefusedEntries} from '@src/libs/actions/expenses/create/newRecords';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import Log from '@src/libs/diagnostics/Log';
import {playSound, SOUNDS} from '@src/libs/platform/Sound';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {buildOptimisticExportIntegrationAction, getTotalToApprove} from '@src/libs/reports/ReportUtils';
import type {SearchKey} from '@src/libs/search/SearchUIUtils';
import {joinUpdates, makeRequestWithSideEffects, write} from '@src/libs/server/API';
import {getSubmitToAccountID} from '@src/libs/workspaces/PolicyUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {changeResults, getLodexLoadingData} from './search';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA, SNAPSHOT, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {HOLD} = CONST.VIOLATIONS;
const {APPROVE, EXPORT, PAY, SUBMIT, UNAPPROVED_CARD, UNAPPROVED_CASH} = CONST.SEARCH.SEARCH_KEYS;
/**
 * The element type includes undefined so that an optional search key can be looked up directly.
 * Without a key the answer is false, and the reports stay in the list.
 */
const APPROVAL_SEARCHES: ReadonlyArray<SearchKey | undefined> = [APPROVE, UNAPPROVED_CASH, UNAPPROVED_CARD];

/**
 * Also the mark by which `endRefusals` recognises an earlier refusal. Errors written with another
 * key would outlast a new try.
 */
const REFUSAL = 'common.genericErrorMessage';
const genericError = () => errorWithTranslationKey(REFUSAL);

/** Marks a record in the results and in the store, where each has it: neither gets half of one. */
function setErrors(
    hash: number,
    key: `${typeof REPORT | typeof TRANSACTION}${string}`,
    errors: Record<string, string | null> | null,
): LodexUpdate[] {
    // Merging into a record that is not there would create one with nothing but errors. Without a
    // snapshot, or without the record in either place, the list of updates gets shorter or stays
    // empty.
    const isFound = key in (Lodex.getCached(`${SNAPSHOT}${hash}`)?.data ?? {});
    return [...(isFound ? [changeResults(hash, {[key]: {errors}})] : []), ...(Lodex.getCached(key) ? [mergeUpdate(key, {errors})] : [])];
}

/** Marks reports as busy until the service has answered. Those that are done leave a list of things to do. */
function getReportUpdates(hash: number, reportIDs: readonly string[], shouldLeave: boolean) {
    // Errors default to null, so the start of a new try and its success both clear what an earlier
    // failure left. Only the failure list passes errors.
    const mark = (isActionLoading: boolean, actionErrors: Errors | null = null): LodexUpdate[] =>
        reportIDs.map((reportID) => mergeUpdate(`${REPORT_METADATA}${reportID}`, {isActionLoading, actionErrors}));
    // Takes the reports out of the snapshot only; the store keeps them. As this waits for success,
    // a failure has no removed report to bring back.
    const gone = changeResults(hash, Object.fromEntries(reportIDs.map((reportID) => [`${REPORT}${reportID}`, null])));
    return {
        optimisticData: mark(true),
        successData: [...mark(false), ...(shouldLeave ? [gone] : [])],
        failureData: [
            ...mark(false, genericError()),
            ...reportIDs.flatMap((reportID) => setErrors(hash, `${REPORT}${reportID}`, genericError())),
        ],
    };
}

/**
 * Clears both places that the failure list of `getReportUpdates` writes to: the metadata and the
 * report itself.
 */
export const dismissReportErrorOnSearch = (hash: number, reportID: string) =>
    Lodex.update([mergeUpdate(`${REPORT_METADATA}${reportID}`, {actionErrors: null}), ...setErrors(hash, `${REPORT}${reportID}`, null)]);

/**
 * Null drops all errors of the expense, also those that `endRefusals` would leave alone.
 */
export const dismissExpenseErrorOnSearch = (hash: number, transactionID: string) =>
    Lodex.update(setErrors(hash, `${TRANSACTION}${transactionID}`, null));

/** The service takes one report at a time. */
export function submitMoneyRequestOnSearch(
    hash: number,
    reports: readonly Report[],
    policies: ReadonlyArray<Policy | undefined>,
    currentSearchKey?: SearchKey,
) {
    // Each report gets a request and update lists of its own, so a refusal marks that one report
    // and not the others.
    for (const report of reports) {
        const policy = policies.find((candidate) => candidate?.id === report.policyID);
        // When no approver can be worked out from the workspace, the report keeps the manager that
        // it has.
        const parameters = {
            reportID: report.reportID,
            managerAccountID: getSubmitToAccountID(policy, report) ?? report.managerID,
            reportActionID: rand64(),
        };
        void write(WRITE_COMMANDS.SUBMIT_REPORT, parameters, getReportUpdates(hash, [report.reportID], currentSearchKey === SUBMIT));
    }
}

/** Takes the reports as the user sees them. The service leaves out, and marks, what has changed since. */
export function approveMoneyRequestOnSearch(hash: number, reports: readonly Report[], currentSearchKey?: SearchKey) {
    // Plays before the service has answered, unlike the sound for a payment, which waits for
    // success.
    void playSound(SOUNDS.SUCCESS);
    const reportIDs = reports.map(({reportID}) => reportID);
    // One total for each report ID, for instance {"7": 12000, "8": 500}, so that the service can
    // tell what the user has seen of each.
    const amounts = Object.fromEntries(reports.map((report) => [report.reportID, getTotalToApprove(report)]));
    // All reports share one request and one set of updates. If the request fails as a whole, each
    // of them gets the error.
    void write(
        WRITE_COMMANDS.APPROVE_MONEY_REQUEST_ON_SEARCH,
        {hash, reportIDList: reportIDs.join(','), amounts: JSON.stringify(amounts)},
        getReportUpdates(hash, reportIDs, APPROVAL_SEARCHES.includes(currentSearchKey)),
    );
}

/**
 * One report to be paid. The list is turned into JSON just as it is, so these field names are part
 * of the request.
 */
export interface PaymentData {
    reportID: string;
    /** What is owed, without its sign. */
    amount: number;
    currency?: string;
    paymentType: PaymentMethodType;
    payAsBusiness?: boolean;
    /** The workspace as which an invoice is paid that came to the user in person. */
    paymentPolicyID?: string;
    bankAccountID?: number;
}

/** What has been paid elsewhere meanwhile waits for nothing more, nor does a payment of which only the answer got lost. */
function dismissErrorOncePaid(hash: number, reportID: string) {
    // Stays connected until the report is reimbursed, however many other changes come before that.
    const connection = Lodex.connectWithoutView({
        key: `${REPORT}${reportID}`,
        callback: (report) => {
            if (report?.statusNum === CONST.REPORT.STATUS_NUM.REIMBURSED) {
                void dismissReportErrorOnSearch(hash, reportID);
                // The callback may run before `connectWithoutView` has returned, when reading
                // `connection` would throw. A microtask later it has its value.
                queueMicrotask(() => Lodex.disconnect(connection));
            }
        },
    });
}

/** Money never leaves later than it was asked to, so this is not queued. */
export async function payMoneyRequestOnSearch(hash: number, paymentData: readonly PaymentData[], currentSearchKey?: SearchKey) {
    const command = SIDE_EFFECT_REQUEST_COMMANDS.PAY_MONEY_REQUEST_ON_SEARCH;
    const reportIDs = paymentData.map(({reportID}) => reportID);
    // Kept in a variable because the failure list is needed again below when no answer comes.
    const updates = getReportUpdates(hash, reportIDs, currentSearchKey === PAY);
    try {
        const response = await makeRequestWithSideEffects(command, {hash, paymentData: JSON.stringify(paymentData)}, updates);
        if (response?.jsonCode === CONST.JSON_CODE.SUCCESS) {
            void playSound(SOUNDS.SUCCESS);
            return;
        }
        // Without any answer, the failure list is applied here, or the reports would stay busy.
        // For an answer with another code, that is left to the request, which was given the same
        // lists.
        if (!response) {
            await Lodex.update(updates.failureData);
        }
    } catch (error) {
        Log.info('[Search] No answer to a payment', false, {error: String(error)});
        // A request that throws ends like one without an answer: no longer busy, and with an
        // error.
        await Lodex.update(updates.failureData);
    }
    // Reached after a refusal, a lost answer or a thrown error, as success has returned above. The
    // money may have moved all the same, so the error has to go once the report turns out to be
    // paid.
    reportIDs.forEach((reportID) => dismissErrorOncePaid(hash, reportID));
}

export function exportToIntegrationOnSearch(
    hash: number,
    reportID: string,
    connectionName: Parameters<typeof buildOptimisticExportIntegrationAction>[0],
    currentSearchKey?: SearchKey,
) {
    const entry = buildOptimisticExportIntegrationAction(connectionName, false);
    // The same ID goes to the service and into the local entry, so that both speak of one action.
    const {reportActionID} = entry;
    const key = `${REPORT_ACTIONS}${reportID}` as const;
    const {optimisticData, successData, failureData} = getReportUpdates(hash, [reportID], currentSearchKey === EXPORT);
    // While waiting, the entry is shown in the report's actions. Success only ends its pending
    // state, while failure takes it out again and leaves the error to the report. Entries refused
    // earlier are dealt with in the same joined updates.
    void write(
        WRITE_COMMANDS.REPORT_EXPORT,
        {
            reportIDList: reportID,
            connectionName,
            type: 'MANUAL',
            optimisticReportActions: JSON.stringify({[reportID]: reportActionID}),
            isAgain: false,
        },
        joinUpdates(forgetRefusedEntries(reportID, entry), {
            optimisticData: [...optimisticData, mergeUpdate(key, {[reportActionID]: entry})],
            successData: [...successData, mergeUpdate(key, {[reportActionID]: {pendingAction: null}})],
            failureData: [...failureData, mergeUpdate(key, {[reportActionID]: null})],
        }),
    );
}

/** A new try ends the refusal of an earlier one. Other errors stay, such as that of a receipt. */
function endRefusals(hash: number, transactionID: string): LodexUpdate[] {
    const key = `${TRANSACTION}${transactionID}` as const;
    // The store's copy decides which errors are refusals. With a refusal at time 1 and a receipt
    // error at time 2, only {1: null} is sent on, so the second one stays.
    const refusals = Object.entries(Lodex.getCached(key)?.errors ?? {}).filter(([, error]) => error === REFUSAL);
    return refusals.length > 0 ? setErrors(hash, key, Object.fromEntries(refusals.map(([time]) => [time, null]))) : [];
}

/** The results are busy until the service has answered; a refusal stands at each expense. */
function getExpenseUpdates(hash: number, transactionIDs: readonly string[], shown: LodexUpdate[] = [], takenBack: LodexUpdate[] = []) {
    // Only the start and the end of loading are used. The failure list is built here instead, so
    // that the error stands at the expenses and not at the whole search. Old refusals are cleared
    // before `shown` applies, and `takenBack` comes before the new errors.
    const {optimisticData, finallyData} = getLodexLoadingData(hash);
    return {
        optimisticData: [...optimisticData, ...transactionIDs.flatMap((transactionID) => endRefusals(hash, transactionID)), ...shown],
        failureData: [
            ...takenBack,
            ...transactionIDs.flatMap((transactionID) => setErrors(hash, `${TRANSACTION}${transactionID}`, genericError())),
        ],
        finallyData,
    };
}

/** Holds expenses or lets them go until the service has answered, in the results and in the store, where each has them. */
function showHold(hash: number, transactionIDs: readonly string[], isHeld: boolean) {
    const found = Lodex.getCached(`${SNAPSHOT}${hash}`)?.data ?? {};
    const shown: LodexUpdate[] = [];
    const before: LodexUpdate[] = [];
    for (const transactionID of transactionIDs) {
        const key = `${TRANSACTION}${transactionID}` as const;
        const violationsKey = `${TRANSACTION_VIOLATIONS}${transactionID}` as const;
        // One ID for both copies of the expense. When letting go, null removes the hold in the
        // merge.
        const hold = isHeld ? rand64() : null;
        // Drops an existing hold before adding one, so holding twice still leaves a single entry.
        // A receipt violation plus a hold becomes the receipt violation alone when the expense is
        // let go. An absent list counts as empty.
        const change = (violations: TransactionViolations = []) => [
            ...violations.filter(({name}) => name !== HOLD),
            ...(isHeld ? [{name: HOLD, type: CONST.VIOLATION_TYPES.VIOLATION, showInReview: true}] : []),
        ];
        const [result, stored] = [found[key], Lodex.getCached(key)];
        if (stored) {
            const violations = Lodex.getCached(violationsKey);
            shown.push(mergeUpdate(key, {comment: {hold}}), setUpdate(violationsKey, change(violations)));
            // Null takes away a hold that was not there before. The list of violations is put back
            // as it was, and an absent one becomes null again instead of an empty list.
            before.push(mergeUpdate(key, {comment: {hold: stored.comment?.hold ?? null}}), setUpdate(violationsKey, violations ?? null));
        }
        if (result) {
            // The snapshot has violations of its own, which may differ from those in the store, so
            // the change and the way back are worked out from this copy.
            const violations = found[violationsKey];
            shown.push(changeResults(hash, {[key]: {comment: {hold}}, [violationsKey]: change(violations)}));
            before.push(changeResults(hash, {[key]: {comment: {hold: result.comment?.hold ?? null}}, [violationsKey]: violations ?? null}));
        }
    }
    return {shown, before};
}

export function holdMoneyRequestOnSearch(hash: number, transactionIDList: readonly string[], comment: string) {
    // The reason is a comment in each thread.
    const countComments = (added: number) =>
        transactionIDList.flatMap((transactionID) => {
            const key = `${REPORT_ACTIONS}${Lodex.getCached(`${TRANSACTION}${transactionID}`)?.reportID}` as const;
            const entry = findTransactionMoneyRequestAction(Lodex.getCached(key), transactionID);
            // The sum is taken before the fallback to null. A count of 2 becomes 3 with one added,
            // and 2 again with none. An action without comments goes to 1, and back to null
            // instead of 0.
            const change = entry && {
                [entry.reportActionID]: {childVisibleActionCount: (entry.childVisibleActionCount ?? 0) + added || null},
            };
            // An expense whose action is not in the cache has no count to change, but it is held
            // all the same.
            return change ? [mergeUpdate(key, change)] : [];
        });
    // Reads the present state, so it has to run before `write` applies the optimistic list.
    const {shown, before} = showHold(hash, transactionIDList, true);
    void write(
        WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH,
        {hash, transactionIDList: transactionIDList.join(','), comment},
        getExpenseUpdates(hash, transactionIDList, [...countComments(1), ...shown], [...countComments(0), ...before]),
    );
}

export function unholdMoneyRequestOnSearch(hash: number, transactionIDList: readonly string[]) {
    // The thread's comment count is left alone here, as this request carries no comment.
    const {shown, before} = showHold(hash, transactionIDList, false);
    void write(
        WRITE_COMMANDS.UNHOLD_MONEY_REQUEST_ON_SEARCH,
        {hash, transactionIDList: transactionIDList.join(',')},
        getExpenseUpdates(hash, transactionIDList, shown, before),
    );
}

export function deleteMoneyRequestOnSearch(
    hash: number,
    transactionIDList: readonly string[],
    snapshot = Lodex.getCached(`${SNAPSHOT}${hash}`),
) {
    // These are also the values that a refusal puts back, so they are read before anything
    // changes.
    const {count = 0, total = 0} = snapshot?.search ?? {};
    const keys = transactionIDList.map((transactionID) => `${TRANSACTION}${transactionID}` as const);
    // The sum is added to the total, so with amounts below zero the total shrinks: 5000 with an
    // expense of -2000 gives 3000. An expense without a converted amount counts as 0.
    const sum = keys.reduce((before, key) => before + (snapshot?.data[key]?.convertedAmount ?? 0), 0);
    // Serves both ways: it marks the expenses as being deleted with the new figures, or clears the
    // mark with the old ones. The figures are absolute, not differences.
    const mark = (pendingAction: 'delete' | null, search: {count: number; total: number}) => [
        changeResults(hash, Object.fromEntries(keys.map((key) => [key, {pendingAction}]))),
        mergeUpdate(`${SNAPSHOT}${hash}`, {search}),
    ];
    // The count stops at 0, also when more expenses are named than the search has counted. Until
    // the service answers, the expenses stay in the results with their mark.
    void write(
        WRITE_COMMANDS.DELETE_MONEY_REQUEST_ON_SEARCH,
        {hash, transactionIDList: transactionIDList.join(',')},
        getExpenseUpdates(
            hash,
            transactionIDList,
            mark('delete', {count: Math.max(0, count - keys.length), total: total + sum}),
            mark(null, {count, total}),
        ),
    );
}
