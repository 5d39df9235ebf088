import {memoize} from 'es-toolkit';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyTagList, PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Attendee, DistanceUnit, Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';
import type {Change} from '../store/Change';
import {databaseTime} from '../store/clock';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';

const {REPORT, REPORT_ACTIONS, POLICY, POLICY_CATEGORIES, POLICY_TAGS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {TYPE, STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** What keeping the books takes. Every `Call` is one. */
export interface Books {
    service: {world: World};
    change: Change;
}

/** Everybody's copy of a record. The service wrote it itself, so its type is trusted. */
export function stored<Value>(world: World, key: string): Value | undefined {
    return (world.vault.read('shared', key) ?? undefined) as Value | undefined;
}

export const reportOf = (world: World, reportID: string | undefined) => stored<Report>(world, `${REPORT}${reportID}`);
export const policyOf = (world: World, policyID: string | undefined) => stored<Omit<Policy, 'role'>>(world, `${POLICY}${policyID}`);

/** Whether a workspace pays all cash expenses back, or none; undefined where that can be said of each, as once its rules are off. */
export function fixedReimbursable(world: World, policyID: string | undefined): boolean | undefined {
    const {areRulesEnabled, defaultReimbursable, disabledFields} = policyOf(world, policyID) ?? {};
    return areRulesEnabled !== false && disabledFields?.reimbursable ? !!defaultReimbursable : undefined;
}

/** What a report shows of its workspace to those who don't see that: customers, guests and former members. */
export function faceOf(world: World, policyID: string | undefined) {
    const policy = policyOf(world, policyID);
    return {policyName: policy?.name, policyAvatar: policy?.avatarURL};
}

export const allPolicies = (world: World) =>
    world.vault.entries('shared', POLICY).flatMap(([key]) => policyOf(world, key.slice(POLICY.length)) ?? []);
export const expenseOf = (world: World, transactionID: string | undefined) => stored<Transaction>(world, `${TRANSACTION}${transactionID}`);

/** An expense that is on no report, as one account holds it. The service wrote it itself, so its type is trusted. */
export const ownExpenseOf = (world: World, accountID: number, transactionID: string) =>
    (world.vault.read(`${accountID}`, `${TRANSACTION}${transactionID}`) ?? undefined) as Transaction | undefined;

/** An expense as one account gets it. */
export const expenseFor = (world: World, accountID: number, {transactionID}: Transaction) =>
    world.view(accountID, `${TRANSACTION}${transactionID}`) as Transaction;

/** A category that a workspace means to give by itself, as long as its members could choose it too. */
export const offeredCategory = (world: World, policyID: string | undefined, name = ''): string =>
    fieldsAt(world.shared(`${POLICY_CATEGORIES}${policyID}`), name).enabled ? name : '';

/** The lists of a workspace's tags, the first level first. */
export const tagListsIn = (world: World, policyID: string | undefined) =>
    Object.values(stored<PolicyTagLists>(world, `${POLICY_TAGS}${policyID}`) ?? {}).sort(
        (one, other) => one.orderWeight - other.orderWeight,
    );

/** A colon parts the levels of a tag, unless it is escaped as a part of a name. */
export const levelsOf = (tag: string) => tag.split(/(?<!\\):/);

/** A tag as people read it: a colon within a name is stored with a mark. */
export const plainTag = (tag = '') => tag.replaceAll('\\:', ':');

/** What accounting knows one level of a tag by, which can depend on the levels above it. */
export function tagCodeAt(lists: readonly PolicyTagList[], levels: readonly string[], level: number): string {
    const tag = lists[level]?.tags[levels[level] ?? ''];
    const place = tag?.parentTags?.indexOf(levels.slice(0, level).join(':')) ?? -1;
    const codes = tag?.parentCodes ?? [tag?.['GL Code'] ?? ''];
    const [common = '', ...others] = new Set(codes);
    // The "General" of a client who has gone has no other client's code
    return codes[place] ?? (others.length > 0 ? '' : common);
}

export const violationsOf = (world: World, transactionID: string) =>
    stored<TransactionViolation[]>(world, `${TRANSACTION_VIOLATIONS}${transactionID}`) ?? [];

export function expensesOf(world: World, reportID: string): Transaction[] {
    return [...(world.index.transactionsOfReport.get(reportID) ?? [])].flatMap((transactionID) => expenseOf(world, transactionID) ?? []);
}

/** The reports of money that hang from a chat. */
export function reportsOfChat(world: World, chatID: string | undefined): Report[] {
    return Object.values(world.shared(`${REPORT_ACTIONS}${chatID}`))
        .map((action) => fieldsAt(action))
        .filter(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW)
        .flatMap((preview) => reportOf(world, textOf(fieldsAt(preview.originalMessage).linkedReportID)) ?? [])
        .filter((report) => report.parentReportID === chatID);
}

/** The rooms of the trips that stand in a chat. */
export function tripsOfChat(world: World, chatID: string | undefined): Report[] {
    return Object.values(world.shared(`${REPORT_ACTIONS}${chatID}`))
        .map((action) => fieldsAt(action))
        .filter(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.TRIP_PREVIEW)
        .flatMap((preview) => reportOf(world, textOf(fieldsAt(preview.originalMessage).linkedReportID)) ?? []);
}

export const personOf = (world: World, accountID: number | undefined) =>
    fieldsAt(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID ?? 0]);
export const loginOf = (world: World, accountID: number | undefined) => textOf(personOf(world, accountID).login);
/** The address or the plain phone number of somebody. */
export const contactOf = (world: World, accountID: number | undefined) => Str.removeSMSDomain(loginOf(world, accountID));
export const nameOf = (world: World, accountID: number | undefined) =>
    textOf(personOf(world, accountID).displayName) || loginOf(world, accountID);

/** Swedes write a day as it is stored. */
const clockIn = memoize((timeZone: string) => new Intl.DateTimeFormat('sv', {timeZone}));

/** The day on which a moment falls by somebody's clocks; without one the day that it is there now. */
export function dayBy(world: World, accountID: number | undefined, moment = databaseTime(Date.now())): string {
    const zone = textOf(fieldsAt(personOf(world, accountID), 'timezone').selected) || 'UTC';
    return clockIn(zone).format(Date.parse(`${moment}Z`));
}

/** The day that a record tells: a day is the same everywhere, a moment falls on one by somebody's clocks. */
export const dayToldTo = (world: World, accountID: number | undefined, told = '') =>
    told.includes(':') ? dayBy(world, accountID, told) : told;

export const isMoneyReport = ({type}: Report) => type === TYPE.EXPENSE || type === TYPE.IOU || type === TYPE.INVOICE;

/** Expense reports and invoices hold what was spent as negative amounts: stored amount times this is what people see. */
export const signOf = (report: Pick<Report, 'type'> | undefined) =>
    report?.type === TYPE.EXPENSE || report?.type === TYPE.INVOICE ? -1 : 1;

/** Whether nobody has approved, closed or paid a report yet. */
export const isUndecided = ({stateNum = 0, statusNum = 0}: Report) => stateNum <= STATE_NUM.SUBMITTED && statusNum <= STATUS_NUM.SUBMITTED;

/** A draft has not gone to anybody yet. Tasks and invoices are none. */
const recipientOf = (report: Report | undefined) => (report?.type === TYPE.EXPENSE && !report.stateNum ? undefined : report?.managerID);

/** Whom the expenses of a report come from, and whom they go to. Money that was sent unasked is the report of whoever got it. */
export function partiesOf(world: World, report: Report | undefined): {fromID?: number; toID?: number} {
    const [fromID, toID] = [report?.ownerAccountID, recipientOf(report)];
    const isSending = (entry: unknown) => {
        const {type, IOUTransactionID} = fieldsAt(entry, 'originalMessage');
        return type === CONST.IOU.REPORT_ACTION_TYPE.PAY && !!IOUTransactionID;
    };
    const isSent = report?.type === TYPE.IOU && Object.values(world.shared(`${REPORT_ACTIONS}${report.reportID}`)).some(isSending);
    return isSent ? {fromID: toID, toID: fromID} : {fromID, toID};
}

/** The amount with the sign it is stored with. */
export const amountOf = ({amount, modifiedAmount}: Transaction) => modifiedAmount || amount;
export const currencyOf = ({currency, modifiedCurrency}: Transaction) => modifiedCurrency || currency;
export const merchantOf = ({merchant, modifiedMerchant}: Transaction) => modifiedMerchant || merchant;
export const dayOf = ({created, modifiedCreated}: Transaction) => (modifiedCreated || created).slice(0, 10);
export const isHeld = (expense: Transaction) => !!expense.comment?.hold;

/** The price that the merchant of a drive names. An older one has commas in its thousands. */
export function priceOfDrive(expense: Transaction) {
    const [, price = '', unit] = /([\d,]+(?:\.\d+)?) \/ (mi|km)$/.exec(merchantOf(expense)) ?? [];
    return unit
        ? {rate: Number((Number(price.replaceAll(',', '')) * 100).toFixed(2)), currency: currencyOf(expense), unit: unit as DistanceUnit}
        : undefined;
}

/** Who was present; whoever submits the expense, where a workspace asks for it and nobody is named. */
export function attendeesOf(world: World, report: Report | undefined, {comment}: Transaction): Array<Partial<Attendee>> {
    const owner = policyOf(world, report?.policyID)?.isAttendeeTrackingEnabled ? [{accountID: report?.ownerAccountID}] : [];
    return comment?.attendees?.length ? comment.attendees : owner;
}

/** Whether the amount is still to come from a scan or from the bank. */
export function isUnfinished({receipt, status}: Transaction): boolean {
    const {SCAN_READY, SCANNING} = CONST.IOU.RECEIPT_STATE;
    return receipt?.state === SCAN_READY || receipt?.state === SCANNING || status === CONST.TRANSACTION.STATUS.PENDING;
}

/**
 * Whether a drive came to nothing, since no way was found between its stops, and nobody has typed its amount instead. Once approved, its
 * submitter could no longer correct it.
 */
export const isWayLost = (expense: Transaction): boolean => !!expense.errorFields?.route && !amountOf(expense);

/** Whether a receipt came beside a typed amount, and what it lists has yet to be read. */
export const hasUnreadGoods = ({receipt}: Transaction): boolean =>
    receipt?.state === CONST.IOU.RECEIPT_STATE.OPEN && !!receipt.source && !receipt.goods;

/** Whether a card has paid it. */
export const isCardCharge = ({managedCard, cardID, cardName}: Transaction) =>
    !!managedCard || (!!cardID && !cardName?.includes(CONST.EXPENSE.TYPE.CASH_CARD_NAME));

/** Whether all that a report holds is a booking for which no card has been charged yet. Nobody approves or pays an estimate. */
export function awaitsEndOfTrip(world: World, reportID: string): boolean {
    const [only, ...others] = expensesOf(world, reportID);
    return others.length === 0 && !!only?.receipt?.reservationList?.length && !isCardCharge(only);
}
