import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import {refuse} from '../../../access';
import {
    adminsOf,
    awaitsEndOfTrip,
    closesOnSubmit,
    owedOn,
    payersOf,
    payersOfWorkspace,
    policyOf,
    reportOf,
    settleReport,
    signOf,
    turnOf,
    writeTotals,
} from '../../../books';
import {sortedActions} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {fieldsAt, type Fields} from '../../../store/records';
import type {World} from '../../../store/World';
import {canPayFrom, fundsOf} from '../../payments/accounts';
import {canBePaid, moveBalance} from '../../payments/balance';
import {isArchived, type Filer} from '../creating/filing';
import {dealWithHolds, type AsideReport} from './setAside';
import {exportByItself} from '../exporting/accounting';
import {
    BACK_TO_DRAFT,
    decline,
    isIn,
    maySenderApprove,
    moneyReportOf,
    newestEntryOf,
    STATES,
    stopCollecting,
    tell,
    tellOfPayment,
    tellOfTotal,
    type Entry,
} from './shared';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;
const {ELSEWHERE, TALLIVO, VBBA} = CONST.IOU.PAYMENT_TYPE;

export interface Payment {
    paymentType: PaymentMethodType;
    entryID?: string;
    /** Also what is on hold. */
    isFull?: boolean;
    aside?: AsideReport;
    /** What the payer saw as owed. Nothing else is paid. */
    amount?: number;
    currency?: string;
    /** Whether the payer saw it as approved, and so does not mean to pay ahead of an approver. */
    isApproved?: boolean;
    /** The payer's own account or card, or the workspace from whose account a report of no workspace is paid. */
    bankAccountID?: string;
    fundID?: string;
    paymentPolicyID?: string;
    payAsBusiness?: boolean;
}

export const readPaymentType = (text: string): PaymentMethodType =>
    Object.values(CONST.IOU.PAYMENT_TYPE).find((type) => type === text) ?? refuse('No such way to pay');

function isPayable(call: Call, report: Report, paymentType: PaymentMethodType): boolean {
    const {world} = call.service;
    const isDue = report.stateNum !== STATE_NUM.OPEN && report.statusNum !== STATUS_NUM.REIMBURSED && !report.isWaitingOnBankAccount;
    const paysNothingBack =
        report.type === TYPE.EXPENSE &&
        policyOf(world, report.policyID)?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    // A payer need not wait for an approver, except with a report of their own that they could not approve
    const isAheadOfOthers = turnOf(world, report)?.task === 'approve' && !maySenderApprove(call, report);
    return (
        isDue &&
        !isAheadOfOthers &&
        !awaitsEndOfTrip(world, report.reportID) &&
        payersOf(world, report).includes(call.accountID) &&
        !isArchived(world, report.parentReportID ?? '') &&
        (!paysNothingBack || (paymentType === ELSEWHERE && isIn(report, 'submitted')))
    );
}

/** Nobody comes back into a closed account for the money. What an invoice brings belongs to its workspace. */
export const hasLostPayee = (world: World, {type, ownerAccountID = 0}: Report) => type !== TYPE.INVOICE && world.isClosed(ownerAccountID);

/** What a payment leaves from: the account that a workspace has, or one of a person's own. */
type Source = {policyID: string} | {methodID: string};

/** Whether somebody has an account or a card that money can leave. */
const hasMethod = (world: World, accountID: number, methodID: string | undefined) =>
    canPayFrom(world, accountID, methodID) || Object.hasOwn(fundsOf(world, accountID), methodID ?? '');

const sourceNoteOf = (reportID: string) => `paidFrom_${reportID}`;

/** Nothing is known of a debt whose payment has waited since before this was noted. What a workspace pays by itself has no note either. */
const sourceOf = (world: World, {reportID, policyID, type}: Report) =>
    (world.vault.read('service', sourceNoteOf(reportID)) ?? (type === TYPE.IOU ? undefined : {policyID})) as Source | undefined;

function isLost({accounts, world}: Call['service'], source: Source): boolean {
    if ('policyID' in source) {
        return !policyOf(world, source.policyID)?.achAccount?.bankAccountID;
    }
    // The payer's account may have gone into another one since
    return !accounts.present().some((accountID) => hasMethod(world, accountID, source.methodID));
}

/**
 * Only wallets hold money here; a transfer from a bank is a trial that needs an account which the payer may use. It gives that account,
 * since the transfer may have to wait for one of the payee's.
 */
export function transfer(call: Call, report: Report, {paymentType, bankAccountID, fundID, paymentPolicyID}: Payment): Source | undefined {
    const {service, accountID} = call;
    const {world} = service;
    if (paymentType === ELSEWHERE) {
        return undefined;
    }
    if (hasLostPayee(world, report)) {
        refuse('Whoever would get it has closed their account');
    }
    if (report.type === TYPE.IOU && paymentType === TALLIVO) {
        if (report.currency !== CONST.CURRENCY.USD) {
            refuse('The wallet holds dollars only');
        }
        moveBalance(call, accountID, report.ownerAccountID ?? 0, owedOn(report));
        return undefined;
    }
    // Any admin pays the bills of a workspace, but only its payer anything else from its account
    const receiver = reportOf(world, report.parentReportID)?.invoiceReceiver;
    const isItsBill = receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS && receiver.policyID === paymentPolicyID;
    const payers = isItsBill ? adminsOf(world, paymentPolicyID) : payersOfWorkspace(world, paymentPolicyID);
    const ownPolicyID = payers.includes(accountID) ? paymentPolicyID : undefined;
    const policy = policyOf(world, report.type === TYPE.EXPENSE ? report.policyID : ownPolicyID);
    const policyAccountID = policy?.achAccount?.bankAccountID;
    // An account that is named pays, or none does
    const methodID = bankAccountID || fundID;
    if (policyAccountID && (!methodID || methodID === String(policyAccountID))) {
        return {policyID: policy.id};
    }
    return methodID && hasMethod(world, accountID, methodID) ? {methodID} : refuse('There is no account to pay from');
}

/** The pay buttons offer this way first the next time. */
function rememberMethod({change, accountID}: Call, {type = TYPE.IOU, policyID}: Report, {paymentType, bankAccountID}: Payment) {
    const method = {name: paymentType, bankAccountID: Number(bankAccountID) || null};
    change.mergeOwn(accountID, LODEXKEYS.NVP_LAST_PAYMENT_METHOD, {[policyID ?? CONST.POLICY.ID_FAKE]: {[type]: method, lastUsed: method}});
}

/** A transfer to somebody without a bank account waits until they add one. */
function queuePayment(filer: Filer, report: Report, {reportActionID, actorAccountID}: Partial<Entry>, source: Source | undefined) {
    const {change} = filer;
    const {reportID} = report;
    change.note(sourceNoteOf(reportID), source ?? null);
    if (reportActionID) {
        // The payer's client shows a payment under this ID, of which nothing may stay.
        change.claimIDs(reportActionID);
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: null});
    }
    change.merge(`${REPORT}${reportID}`, {...STATES.approved, isWaitingOnBankAccount: true});
    stopCollecting(filer, report);
    // However it was paid, it goes to a bank: named as a wallet's payment, it would ask for a wallet in vain.
    const entry = {actionName: ACTIONS.TYPE.REIMBURSEMENT_QUEUED, reportActionID, actorAccountID, originalMessage: {paymentType: VBBA}};
    tell(filer, reportID, 'started a payment, which waits for a bank account', entry);
    settleReport(filer, reportID);
    exportByItself(filer, reportID);
}

/** Marks a report as paid, whoever has paid it. Without a source the money comes from the account of its workspace. */
export function recordPayment(filer: Filer, report: Report, paymentType: PaymentMethodType, entry: Partial<Entry>, source?: Source) {
    const {reportID} = report;
    const goesToBank = report.type === TYPE.EXPENSE ? paymentType !== ELSEWHERE : report.type === TYPE.IOU && paymentType === VBBA;
    if (goesToBank && !canBePaid(filer.service.world, report.ownerAccountID ?? 0)) {
        queuePayment(filer, report, entry, source);
        return;
    }
    filer.change.merge(`${REPORT}${reportID}`, STATES.paid);
    stopCollecting(filer, report);
    tellOfPayment(filer, report, paymentType, entry);
    settleReport(filer, reportID);
    exportByItself(filer, reportID);
}

/** Pays an expense report, what is owed to a person, or an invoice. A credit can only be marked as settled elsewhere. */
export function payReport(call: Call, reportID: string, payment: Payment) {
    const {paymentType, entryID, isFull = true, aside, amount, currency, isApproved, payAsBusiness, bankAccountID} = payment;
    const before = moneyReportOf(call, reportID);
    if (!isPayable(call, before, paymentType) || (isApproved && isIn(before, 'submitted'))) {
        decline(call, before, 'This report does not wait for your payment');
    }
    const owed = isFull ? owedOn(before) : signOf(before) * ((before.unheldTotal ?? 0) - (before.unheldNonReimbursableTotal ?? 0));
    const hasChanged = (amount !== undefined && amount !== owed) || (!!currency && currency !== before.currency);
    if (owed === 0 || (owed < 0 && paymentType !== ELSEWHERE) || hasChanged) {
        decline(call, before, 'That is not what is owed');
    }
    dealWithHolds(call, before, isFull, aside);
    // In the currency that the payer has seen, also where only a foreign expense of a debt is not on hold
    writeTotals(call, before);
    const report = reportOf(call.service.world, reportID) ?? before;
    const source = transfer(call, report, payment);
    rememberMethod(call, report, payment);
    const originalMessage = {payAsBusiness, bankAccountID: Number(bankAccountID) || undefined};
    recordPayment(call, report, paymentType, {reportActionID: entryID, originalMessage}, source);
}

/** Also one that has to wait for a bank account. */
const tellsOfPayment = ({actionName, originalMessage}: Fields) =>
    actionName === ACTIONS.TYPE.REIMBURSEMENT_QUEUED || fieldsAt(originalMessage).type === CONST.IOU.REPORT_ACTION_TYPE.PAY;

/** Where a paid report stood before: paying needs no approval first. What came here as paid has never been handed in here. */
function stateBeforePayment(world: World, {reportID, policyID}: Report) {
    const {APPROVED, UNAPPROVED, SUBMITTED, CHANGE_POLICY, MOVED} = ACTIONS.TYPE;
    const decision = newestEntryOf(world, reportID, APPROVED, UNAPPROVED, SUBMITTED);
    if (closesOnSubmit(world, policyID)) {
        // What was submitted from the start has not been closed
        return decision ? STATES.closed : STATES.submitted;
    }
    const newest = sortedActions(world, reportID).find(
        (entry) => tellsOfPayment(entry) || entry.actionName === CHANGE_POLICY || entry.actionName === MOVED,
    );
    if (newest && !tellsOfPayment(newest)) {
        return BACK_TO_DRAFT;
    }
    return decision?.actionName === APPROVED ? STATES.approved : STATES.submitted;
}

/**
 * Money that has left can't be called back, and the report must not be paid a second time. Some payments that had to wait for a bank
 * account have left without an entry of their own.
 */
export function isOnlyMarkedAsPaid({service}: Call, report: Report): boolean {
    const payment = sortedActions(service.world, report.reportID).find(tellsOfPayment);
    return isIn(report, 'paid') && fieldsAt(payment, 'originalMessage').paymentType === ELSEWHERE;
}

/** Makes a report unpaid again. */
function takeBack(call: Call, report: Report, entryID?: string) {
    const {reportID} = report;
    call.change.merge(`${REPORT}${reportID}`, {
        ...stateBeforePayment(call.service.world, report),
        isCancelledIOU: true,
        isWaitingOnBankAccount: false,
    });
    const originalMessage = {cancellationReason: CONST.REPORT.CANCEL_PAYMENT_REASONS.ADMIN};
    tellOfTotal(call, reportID, 'canceled the payment of', {
        actionName: ACTIONS.TYPE.REIMBURSEMENT_DEQUEUED,
        reportActionID: entryID,
        originalMessage,
    });
    settleReport(call, reportID);
}

/** The reports whose payment waits for a bank account, each with what it is to leave from. */
export const waitingPayments = (world: World) =>
    [...world.index.transactionsOfReport.keys()]
        .flatMap((reportID) => reportOf(world, reportID) ?? [])
        .filter(({isWaitingOnBankAccount}) => isWaitingOnBankAccount)
        .map((report) => ({report, source: sourceOf(world, report)}));

/** A payment that still waits ends with the account that it was to leave, and with whoever was to get it. Whoever takes one away calls this last. */
export function endLostPayments(call: Call) {
    const {world} = call.service;
    for (const {report, source} of waitingPayments(world)) {
        if (world.isClosed(report.ownerAccountID ?? 0) || (source && isLost(call.service, source))) {
            takeBack(call, report);
        }
    }
}

/** What waits to leave the account of a workspace leaves it also when that workspace is gone or pays from it no more: its holder has it still. */
export function keepPaymentsOf({service: {world}, change}: Call, policyID: string) {
    const methodID = policyOf(world, policyID)?.achAccount?.bankAccountID;
    for (const {report, source} of methodID ? waitingPayments(world) : []) {
        if (source && 'policyID' in source && source.policyID === policyID) {
            change.note(sourceNoteOf(report.reportID), {methodID: String(methodID)});
        }
    }
}

export function cancelPayment(call: Call, reportID: string, entryID?: string) {
    const report = moneyReportOf(call, reportID);
    if (
        report.type !== TYPE.EXPENSE ||
        !(isOnlyMarkedAsPaid(call, report) || report.isWaitingOnBankAccount) ||
        !payersOf(call.service.world, report).includes(call.accountID)
    ) {
        decline(call, report, 'There is no payment of yours to cancel');
    }
    takeBack(call, report, entryID);
}
