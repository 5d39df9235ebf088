import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ExpenseRecords} from '@src/types/commands/expenses';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {ALREADY_EXISTS, isTaken, refuse} from '../../../access';
import {
    amountOf,
    closesOnSubmit,
    currencyOf,
    dayBy,
    defaultApprover,
    faceOf,
    firstApprover,
    isPastFirstApprover,
    fixedReimbursable,
    followFormula,
    formatAmount,
    formulaOfWorkspace,
    isCardCharge,
    isUndecided,
    keepPeriod,
    missingTax,
    noteFormerReport,
    offeredCategory,
    payersOf,
    policyOf,
    reportOf,
    reportsOfChat,
    settleReport,
    signOf,
} from '../../../books';
import type {Books} from '../../../books';
import {comment, createChat, lastMessageFields, newID, plainText, readTimeAfter} from '../../../chats/chats';
import {timeNow} from '../../../store/clock';
import {fieldsAt, textOf, type Fields} from '../../../store/records';
import type {World} from '../../../store/World';

const {REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;
const {CREATE, SPLIT, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

/** Who files an expense. Every `Call` is one. */
export interface Filer extends Books {
    accountID: number;
}

/** The IDs that a client has made for new records, by the names of its parameters; an empty text leaves one to the service. */
export type SentIDs<Name extends string = keyof ExpenseRecords> = (name: Name) => string;

export const isArchived = (world: World, reportID: string) => !!world.shared(`${REPORT_NAME_VALUE_PAIRS}${reportID}`).private_isArchived;

const hidden = (accountIDs: number[]) => Object.fromEntries(accountIDs.map((accountID) => [accountID, {notificationPreference: 'hidden'}]));

/** Adds an entry that is no reply, and so does not count at the entry that its report hangs from. */
export function addEntry({service: {world}, change, accountID}: Filer, reportID: string, entry: Fields) {
    change.claimIDs(textOf(entry.reportActionID));
    const lastReadTime = readTimeAfter(world, accountID, reportID, entry.created);
    change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(entry.reportActionID)]: entry});
    change.merge(`${REPORT}${reportID}`, lastMessageFields(entry));
    change.mergeOwn(accountID, `${REPORT}${reportID}`, {lastReadTime});
}

const VERBS = {[CREATE]: 'submitted', [TRACK]: 'tracking', [SPLIT]: 'split'};

/** What the entry of an expense says; `amount` is as people see it. */
export function expenseWording(type: keyof typeof VERBS, expense: Transaction, amount = amountOf(expense)) {
    const description = plainText(expense.comment?.comment ?? '');
    const currency = currencyOf(expense);
    const text = `${VERBS[type]} ${formatAmount(amount, currency)}${description && ` for ${description}`}`;
    return {
        message: [{type: 'COMMENT', html: escapeText(text), text, isEdited: false}],
        originalMessage: {type, amount, currency, comment: description, IOUTransactionID: expense.transactionID},
    };
}

export function expenseEntry(
    {service, accountID}: Filer,
    type: keyof typeof VERBS,
    expense: Transaction,
    reportActionID: string,
    more: Fields,
): Fields {
    const {message, originalMessage} = expenseWording(type, expense);
    const fields = {
        reportActionID: reportActionID || newID(),
        actionName: ACTIONS.TYPE.IOU,
        message,
        originalMessage: {...originalMessage, ...more},
    };
    return comment(service.world, accountID, '', fields);
}

/** Adds the entry of an expense with the thread in which it is talked about. `formerEntry` brings its thread along. */
export function addEntryWithThread(filer: Filer, place: Report, entry: Fields, ids: SentIDs, formerEntry: Fields = {}) {
    const {service, change, accountID} = filer;
    const link = {parentReportID: place.reportID, parentReportActionID: entry.reportActionID, policyID: place.policyID};
    const threadID = reportOf(service.world, textOf(formerEntry.childReportID))?.reportID;
    const replies = Object.fromEntries(Object.entries(formerEntry).filter(([name]) => name.startsWith('child')));
    const childReportID = threadID || ids('transactionThreadReportID') || undefined;
    if (threadID) {
        change.merge(`${REPORT}${threadID}`, link);
    } else if (childReportID) {
        const fields = {...link, participants: hidden([accountID])};
        createChat(change, {reportID: childReportID, people: [accountID], createdActionID: ids('createdReportActionIDForThread'), fields});
    }
    addEntry(filer, place.reportID, {...entry, ...replies, ...(childReportID && {childReportID, childType: TYPE.CHAT})});
}

function submitsAtOnce({service: {world}, accountID}: Filer, policyID: string | undefined): boolean {
    const policy = policyOf(world, policyID);
    const betas = world.view(accountID, LODEXKEYS.BETAS);
    const submitsLater = Array.isArray(betas) && (betas.includes(CONST.BETAS.ASAP_SUBMIT) || betas.includes(CONST.BETAS.ALL));
    return !submitsLater && !!policy?.autoReporting && policy.autoReportingFrequency === CONST.POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT;
}

/** The fields in which the report of a workspace chat, of an invoice room and of a chat between two people differ. */
function kindOfReport(filer: Filer, chat: Report, currency: string): Partial<Report> {
    const {world} = filer.service;
    const policy = policyOf(world, chat.policyID);
    if (chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT) {
        const step = submitsAtOnce(filer, chat.policyID) ? STATE_NUM.SUBMITTED : STATE_NUM.OPEN;
        return {
            type: TYPE.EXPENSE,
            policyID: policy?.id,
            ...faceOf(world, chat.policyID),
            currency: policy?.outputCurrency,
            stateNum: step,
            statusNum: step,
        };
    }
    if (chat.chatType === CHAT_TYPE.INVOICE) {
        const [managerID] = payersOf(world, {reportID: '', type: TYPE.INVOICE, parentReportID: chat.reportID});
        const reportName = `Invoice ${dayBy(world, filer.accountID)}`;
        return {
            type: TYPE.INVOICE,
            reportName,
            policyID: policy?.id,
            ...faceOf(world, chat.policyID),
            managerID,
            currency,
            stateNum: STATE_NUM.SUBMITTED,
        };
    }
    const managerID = Object.keys(chat.participants ?? {})
        .map(Number)
        .find((accountID) => accountID !== filer.accountID);
    return {type: TYPE.IOU, managerID, currency, stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
}

type NewReportID = 'moneyRequestReportID' | 'moneyRequestCreatedReportActionID' | 'reportPreviewReportActionID';

/** Opens a report without expenses in a chat, with its preview there. The caller settles it. */
export function openReport(filer: Filer, chat: Report, currency: string, ids: SentIDs<NewReportID>): Report {
    const {service, change, accountID} = filer;
    const {world} = service;
    // A client that missed the end of a report names it still, and the preview that it left behind.
    const unused = (name: NewReportID) => (ids(name) && !isTaken(world, ids(name)) ? ids(name) : newID());
    const [reportID, previewID] = [unused('moneyRequestReportID'), unused('reportPreviewReportActionID')];
    const place = {chatReportID: chat.reportID, parentReportID: chat.reportID, parentReportActionID: previewID};
    const fields = {
        ...place,
        ...kindOfReport(filer, chat, currency),
        ownerAccountID: accountID,
        participants: hidden([accountID]),
        created: timeNow(),
    };
    createChat(change, {reportID, people: [accountID], createdActionID: unused('moneyRequestCreatedReportActionID'), fields});
    if (fields.type === TYPE.EXPENSE) {
        followFormula(filer, reportID, formulaOfWorkspace(world, chat.policyID));
        // It may be submitted from the start
        keepPeriod(filer, {reportID, policyID: chat.policyID, ownerAccountID: accountID});
    }
    const preview = {reportActionID: previewID, actionName: ACTIONS.TYPE.REPORT_PREVIEW, originalMessage: {linkedReportID: reportID}};
    addEntry(
        filer,
        chat.reportID,
        comment(world, accountID, '', {...preview, reportID: chat.reportID, childLastActorAccountID: accountID}),
    );
    change.merge(`${REPORT}${chat.reportID}`, {iouReportID: reportID});
    return reportOf(world, reportID) ?? refuse();
}

/** A draft gets its approver when it is settled, but a report that is submitted at once has one from its first expense on. */
function chooseManager({service: {world}, change, accountID}: Filer, reportID: string) {
    const report = reportOf(world, reportID);
    if (report?.type === TYPE.EXPENSE) {
        const managerID = firstApprover(world, report) ?? defaultApprover(world, report.policyID) ?? accountID;
        change.merge(`${REPORT}${reportID}`, {managerID});
    }
}

export const isEmpty = (world: World, reportID: string) => !world.index.transactionsOfReport.get(reportID)?.size;

/** What new expenses make of their report. One that was submitted as it began is closed by them where nobody approves or pays. */
export function receiveExpenses(filer: Filer, {reportID, type, statusNum, policyID}: Report, areFirst: boolean) {
    const {world} = filer.service;
    if (areFirst) {
        chooseManager(filer, reportID);
    }
    const paysNothing = policyOf(world, policyID)?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    if (type === TYPE.EXPENSE && statusNum === STATUS_NUM.SUBMITTED && paysNothing && closesOnSubmit(world, policyID)) {
        filer.change.merge(`${REPORT}${reportID}`, {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED});
    }
}

/** Until somebody has approved it, also as the first of several. */
function takesExpenses(world: World, report: Report): boolean {
    const hasGoneOn = report.type === TYPE.EXPENSE && isPastFirstApprover(world, report);
    return (
        report.type !== TYPE.INVOICE &&
        isUndecided(report) &&
        !hasGoneOn &&
        !report.isWaitingOnBankAccount &&
        !isArchived(world, report.reportID)
    );
}

/**
 * The filer's report in a chat that takes the next expense: the one that the client names, which is opened if it is new. Where it
 * names none, or one that has been approved or paid meanwhile, it is the newest that still collects expenses, or a new one.
 */
function findOrOpenReport(filer: Filer, chat: Report, currency: string, ids: SentIDs): Report {
    const {world} = filer.service;
    const named = reportOf(world, ids('moneyRequestReportID'));
    if (!named && ids('moneyRequestReportID')) {
        return openReport(filer, chat, currency, ids);
    }
    if (named && named.ownerAccountID !== filer.accountID) {
        refuse('This report belongs to somebody else');
    }
    const isCollecting = (report: Report) =>
        report.type === TYPE.IOU || (report.statusNum === STATUS_NUM.OPEN) !== submitsAtOnce(filer, report.policyID);
    const own = reportsOfChat(world, chat.reportID).filter(
        (report) => report.ownerAccountID === filer.accountID && takesExpenses(world, report),
    );
    const newestFirst = own.sort((one, other) => (other.lastVisibleActionCreated ?? '').localeCompare(one.lastVisibleActionCreated ?? ''));
    return (
        own.find(({reportID}) => reportID === named?.reportID) ?? newestFirst.find(isCollecting) ?? openReport(filer, chat, currency, ids)
    );
}

/** The preview of a report that has a new expense moves to the end of its chat. */
function raisePreview(
    {service: {world}, change, accountID}: Filer,
    {reportID, parentReportID, parentReportActionID = ''}: Report,
    expense: Transaction,
) {
    const key = `${REPORT_ACTIONS}${parentReportID}`;
    const created = timeNow();
    const description = plainText(expense.comment?.comment ?? '');
    const news = {
        created,
        childLastActorAccountID: accountID,
        ...(description && {childLastMoneyRequestComment: description}),
        ...(expense.receipt && {childRecentReceiptTransactionIDs: {[expense.transactionID]: expense.created}}),
    };
    const lastReadTime = readTimeAfter(world, accountID, textOf(parentReportID), created);
    change.merge(key, {[parentReportActionID]: news});
    change.merge(`${REPORT}${parentReportID}`, {
        ...lastMessageFields(fieldsAt(world.shared(key), parentReportActionID)),
        iouReportID: reportID,
    });
    change.mergeOwn(accountID, `${REPORT}${parentReportID}`, {lastReadTime});
}

/** A client that has shown the expense on another report than the one it went to is told so. */
function correctGuess(filer: Filer, guessed: Report, entryID: string) {
    filer.change.mergeOwn(filer.accountID, `${REPORT_ACTIONS}${guessed.reportID}`, {[entryID]: null});
    filer.change.merge(`${REPORT}${guessed.reportID}`, {reportID: guessed.reportID});
    settleReport(filer, guessed.reportID);
}

/** Whoever has a bill or a tracked expense of this ID would see that one in place of the new one. */
function claimExpenseID({service: {world}, change}: Filer, chat: Report, transactionID: string) {
    change.claimIDs(transactionID);
    if (Object.keys(chat.participants ?? {}).some((id) => world.vault.read(`${Number(id)}`, `${TRANSACTION}${transactionID}`))) {
        refuse(ALREADY_EXISTS);
    }
}

/** What the workspace files drives under, for whoever has chosen no category. */
export function usualCategoryOfDrive(world: World, {type, policyID}: Pick<Report, 'type' | 'policyID'>, {comment}: Transaction): string {
    const {NAME_DISTANCE} = CONST.CUSTOM_UNITS;
    if (type !== TYPE.EXPENSE || comment?.customUnit?.name !== NAME_DISTANCE) {
        return '';
    }
    const unit = Object.values(policyOf(world, policyID)?.customUnits ?? {}).find(({name}) => name === NAME_DISTANCE);
    return offeredCategory(world, policyID, unit?.defaultCategory);
}

/** What comes into a workspace that pays all cash expenses back, or none, is no exception, nor billable where nothing is. */
export function followWorkspace(world: World, {type, policyID}: Report, expense: Transaction): Transaction {
    if (type !== TYPE.EXPENSE) {
        return expense;
    }
    const fixed = isCardCharge(expense) ? undefined : fixedReimbursable(world, policyID);
    return {
        ...expense,
        ...(fixed !== undefined && {reimbursable: fixed}),
        billable: expense.billable && policyOf(world, policyID)?.disabledFields?.defaultBillable === false,
    };
}

/**
 * Puts an expense, whose amounts are as people see them, onto the filer's report in a chat, adds its entry and thread, and settles
 * the books. Gives that report. `formerEntry` is that of an expense which moves here, and brings its thread along.
 */
export function fileExpense(filer: Filer, chat: Report, made: Transaction, ids: SentIDs, formerEntry: Fields = {}): Report {
    const {service, change, accountID} = filer;
    // A client that was away may not know that there are taxes by now
    const expense = {...made, ...missingTax(service.world, chat.policyID, made)};
    const guessed = reportOf(service.world, ids('moneyRequestReportID'));
    const report = findOrOpenReport(filer, chat, expense.currency, ids);
    const {reportID, managerID} = report;
    if (expense.amount < 0 && report.type !== TYPE.EXPENSE) {
        refuse('Only a workspace takes negative amounts');
    }
    const isFirst = isEmpty(service.world, reportID);
    const signed = (amount = 0) => signOf(report) * amount || 0;
    claimExpenseID(filer, chat, expense.transactionID);
    const category = expense.category || usualCategoryOfDrive(service.world, report, expense);
    change.set(`${TRANSACTION}${expense.transactionID}`, {
        ...followWorkspace(service.world, report, expense),
        ...(category && {category}),
        reportID,
        amount: signed(expense.amount),
        taxAmount: signed(expense.taxAmount),
    });
    const participantAccountIDs = report.type === TYPE.EXPENSE ? [accountID] : [accountID, managerID];
    const entry = expenseEntry(filer, CREATE, expense, ids('moneyRequestPreviewReportActionID'), {
        IOUReportID: reportID,
        participantAccountIDs,
    });
    addEntryWithThread(filer, report, entry, ids, formerEntry);
    raisePreview(filer, report, expense);
    receiveExpenses(filer, report, isFirst);
    if (guessed && guessed.reportID !== reportID) {
        noteFormerReport(filer, expense.transactionID, guessed.reportID);
        correctGuess(filer, guessed, textOf(entry.reportActionID));
    }
    settleReport(filer, reportID);
    return report;
}
