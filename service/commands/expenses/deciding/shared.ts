import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import {isAdminOf, refuse} from '../../../access';
import {expensesOf, formatAmount, isMoneyReport, mayApprove, owedOn, reportOf, signOf} from '../../../books';
import {addAction, comment, newID, sortedActions} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {fieldsAt, mergeUpdate, setUpdate, type Fields} from '../../../store/records';
import type {World} from '../../../store/World';
import {isArchived, type Filer} from '../creating/filing';

const {NEXT_STEP, REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

export const STATES = {
    open: {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN},
    submitted: {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED},
    closed: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED},
    approved: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
    paid: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED},
} as const;

/** What makes a report a draft again, which nobody has handed in or approved. */
export const BACK_TO_DRAFT = {...STATES.open, submitted: null, approved: null};

export const isIn = (report: Report, ...states: Array<keyof typeof STATES>) =>
    states.some((state) => STATES[state].stateNum === report.stateNum && STATES[state].statusNum === report.statusNum);

export const isOwner = ({accountID}: Call, report: Report) => report.ownerAccountID === accountID;
/** Whoever has left the workspace, or has it no more, changes nothing that they submitted there. */
export const isPresentOwner = (call: Call, report: Report) =>
    isOwner(call, report) && !isArchived(call.service.world, report.parentReportID ?? '');
export const isManager = ({accountID}: Call, report: Report) => report.managerID === accountID;
/** Where nobody approves their own report, they do not do so in somebody else's name either. */
export const maySenderApprove = ({service: {world, accounts}, accountID, authToken}: Call, report: Report) =>
    [accountID, accounts.delegateOf(authToken) ?? accountID].every((id) => mayApprove(world, report, id));
export const isAdmin = (call: Call, report: Report) => isAdminOf(call, report.policyID ?? '');

/** A report of money that the sender sees. */
export function moneyReportOf({service: {world}, accountID}: Call, reportID: string | undefined): Report {
    const report = reportOf(world, reportID);
    return report && isMoneyReport(report) && world.canSee(accountID, `report_${report.reportID}`) ? report : refuse('No such report');
}

/** How a report and its expenses stand for the sender. */
function describeReport({service: {world}, accountID}: Call, {reportID}: Report): LodexUpdate[] {
    const {parentReportID, parentReportActionID = '', stateNum, statusNum, managerID = null} = reportOf(world, reportID) ?? {};
    const whole = (key: string) => setUpdate(key, world.view(accountID, key) ?? null);
    const {iouReportID = null, hasOutstandingChildRequest = false} = fieldsAt(world.view(accountID, `${REPORT}${parentReportID}`));
    const preview = {childStateNum: stateNum, childStatusNum: statusNum, childManagerAccountID: managerID};
    return [
        whole(`${REPORT}${reportID}`),
        whole(`${NEXT_STEP}${reportID}`),
        mergeUpdate(`${REPORT}${parentReportID}`, {iouReportID, hasOutstandingChildRequest}),
        mergeUpdate(`${REPORT_ACTIONS}${parentReportID}`, {[parentReportActionID]: preview}),
        ...expensesOf(world, reportID).flatMap(({transactionID, comment: details}) => [
            mergeUpdate(`${TRANSACTION}${transactionID}`, {reportID, comment: {hold: details?.hold ?? null}}),
            whole(`${TRANSACTION_VIOLATIONS}${transactionID}`),
        ]),
    ];
}

/**
 * Refuses a decision, and says how the report stands. The sender may have decided on an old picture of it, which taking the decision
 * back would restore. Without its entry, which would tell of the refusal, nothing stands there as failed.
 */
export function decline(call: Call, report: Report, message: string, needlessEntryID?: string): never {
    const entries = needlessEntryID ? [mergeUpdate(`${REPORT_ACTIONS}${report.reportID}`, {[needlessEntryID]: null})] : [];
    return refuse(message, () => [...describeReport(call, report), ...entries]);
}

export interface Entry {
    actionName: string;
    /** The ID under which the client shows it already. */
    reportActionID?: string;
    actorAccountID?: number;
    originalMessage?: Fields;
    adminAccountID?: number;
    created?: string;
}

/** Adds an entry by the sender to a report, and gives its ID. */
export function tell({service: {world}, change, accountID}: Filer, reportID: string, text: string, entry: Entry): string {
    const {actorAccountID = accountID, originalMessage = {}} = entry;
    const reportActionID = entry.reportActionID || newID();
    addAction(
        world,
        change,
        reportID,
        comment(world, actorAccountID, escapeText(text), {...entry, actorAccountID, reportActionID, originalMessage}),
    );
    return reportActionID;
}

/** Adds an entry that names the report's total as it now stands: "approved $12.00". */
export function tellOfTotal(filer: Filer, reportID: string, verb: string, entry: Entry) {
    const report = reportOf(filer.service.world, reportID);
    const currency = report?.currency ?? CONST.CURRENCY.USD;
    const amount = signOf(report) * (report?.total ?? 0) || 0;
    const originalMessage = {amount, currency, expenseReportID: reportID, ...entry.originalMessage};
    return tell(filer, reportID, `${verb} ${formatAmount(amount, currency)}`, {...entry, originalMessage});
}

export const methodOf = (paymentType: PaymentMethodType) =>
    paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE ? 'elsewhere' : 'with Tallivo';

/** Adds the entry that says how a report was paid, by which others tell whether this payment can be cancelled. */
export function tellOfPayment(filer: Filer, report: Report, paymentType: PaymentMethodType, entry: Partial<Entry> = {}) {
    const {reportID, currency = CONST.CURRENCY.USD} = report;
    const amount = owedOn(report);
    const originalMessage = {
        type: CONST.IOU.REPORT_ACTION_TYPE.PAY,
        paymentType,
        amount,
        currency,
        IOUReportID: reportID,
        ...entry.originalMessage,
    };
    const text = `paid ${formatAmount(amount, currency)} ${methodOf(paymentType)}`;
    tell(filer, reportID, text, {...entry, actionName: CONST.REPORT.ACTIONS.TYPE.IOU, originalMessage});
}

export const newestEntryOf = (world: World, reportID: string, ...actionNames: string[]) =>
    sortedActions(world, reportID).find(({actionName}) => actionNames.some((name) => name === actionName));

/**
 * Lets the chat forget a report that takes no more expenses. Which one it collects them on is told also when that stays the same: a client
 * that was away may have taken this report for it.
 */
export function stopCollecting({service: {world}, change}: Filer, {reportID, parentReportID}: Report) {
    const chat = reportOf(world, parentReportID);
    if (chat) {
        change.merge(`${REPORT}${parentReportID}`, {iouReportID: chat.iouReportID === reportID ? null : (chat.iouReportID ?? null)});
    }
}
