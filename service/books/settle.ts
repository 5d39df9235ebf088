import {isDeepStrictEqual} from 'node:util';
import {groupBy, memoize, uniq} from 'es-toolkit';
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isVisible, lastMessageFields, refreshLastMessage, sortedActions} from '../chats/chats';
import {letHear} from '../chats/letHear';
import {followersOf} from '../store/reading';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';
import {
    adminsOf,
    awayBehind,
    closesOnSubmit,
    defaultApprover,
    firstApprover,
    mayApprove,
    nextApprover,
    overseersOf,
    payersOf,
    turnOf,
} from './approval';
import {countSpendOn} from './cardSpend';
import {letGo} from './letGo';
import {hideLostTags} from './lostTags';
import {convert, formatAmount} from './money';
import {followFields, nameByFormula, writeFormulaFields} from './naming';
import {isSubmittedByItself, nextStepOf} from './nextStep';
import {
    amountOf,
    currencyOf,
    dayOf,
    expensesOf,
    isHeld,
    isMoneyReport,
    isUndecided,
    nameOf,
    policyOf,
    reportOf,
    reportsOfChat,
    signOf,
    tripsOfChat,
    violationsOf,
} from './records';
import type {Books} from './records';
import {followRenames} from './renames';
import {forgetTaxNames} from './tax';
import {findViolations} from './violations';

const {REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, NEXT_STEP, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {TYPE, STATUS_NUM} = CONST.REPORT;
const TITLE = CONST.REPORT_FIELD_TITLE_FIELD_ID;

/** Outside a workspace's books, a debt or an invoice has the currency that all its expenses have, also once one is corrected or goes. */
function currencyFor(world: World, {reportID, type, policyID, currency}: Report): string | undefined {
    if (type === TYPE.EXPENSE) {
        return policyOf(world, policyID)?.outputCurrency ?? currency;
    }
    const [common, ...others] = uniq(expensesOf(world, reportID).map(currencyOf));
    return common && others.length === 0 ? common : currency;
}

/** What is approved for good keeps its currency, until somebody takes that back. */
function followCurrency({service: {world}, change}: Books, report: Report) {
    const present = currencyFor(world, report);
    if (present !== report.currency) {
        change.merge(`${REPORT}${report.reportID}`, {currency: present});
    }
}

/** Adds up what stands on a report, in the currency that is given with it. */
export function writeTotals({service: {world}, change}: Books, {reportID, currency = CONST.CURRENCY.USD}: Report) {
    const expenses = expensesOf(world, reportID);
    const worth = (expense: Transaction) => convert(amountOf(expense), currencyOf(expense), currency);
    const sum = (some: Transaction[]) => some.reduce((total, expense) => total + worth(expense), 0);
    for (const expense of expenses) {
        const convertedAmount = currencyOf(expense) === currency ? undefined : worth(expense);
        if (convertedAmount !== expense.convertedAmount) {
            change.merge(`${TRANSACTION}${expense.transactionID}`, {convertedAmount: convertedAmount ?? null});
        }
    }
    const nonReimbursable = expenses.filter(({reimbursable}) => reimbursable === false);
    change.merge(`${REPORT}${reportID}`, {
        // Also when it stays the same, since a client may have guessed another one
        currency,
        total: sum(expenses),
        unheldTotal: sum(expenses.filter((expense) => !isHeld(expense))),
        nonReimbursableTotal: sum(nonReimbursable),
        unheldNonReimbursableTotal: sum(nonReimbursable.filter((expense) => !isHeld(expense))),
        transactionCount: expenses.length,
    });
}

/** What the inbox says of a report, and what one between two people is called. */
function summaryOf(world: World, report: Report): string {
    const total = formatAmount(signOf(report) * (report.total ?? 0) || 0, report.currency ?? CONST.CURRENCY.USD);
    if (report.type !== TYPE.IOU) {
        return `${report.reportName}, ${total}`;
    }
    return `${nameOf(world, report.managerID)} ${report.statusNum === STATUS_NUM.REIMBURSED ? 'paid' : 'owes'} ${total}`;
}

/** What a report is called today. People may have another name since one between them was last counted up. */
export const titleOf = (world: World, report: Report): string =>
    report.type === TYPE.IOU ? summaryOf(world, report) : (report.reportName ?? '');

/**
 * Who has to have a report that nobody has decided on: of a draft, and of one without expenses, whoever would get it today, and the next
 * approver or an admin where it waits for its own submitter, who may not approve it any more, or for somebody who had it in the workspace
 * that it came from.
 */
function managerFor(world: World, report: Report): number | undefined {
    const {type, policyID, statusNum, managerID = 0} = report;
    const task = turnOf(world, report)?.task;
    if (type === TYPE.EXPENSE && (statusNum === STATUS_NUM.OPEN || task === 'add')) {
        return firstApprover(world, report) ?? defaultApprover(world, policyID) ?? managerID;
    }
    const isFit = (approverID = 0) => mayApprove(world, report, approverID) && world.canSee(approverID, `policy_${policyID}`);
    if (task !== 'approve' || isFit(managerID)) {
        return managerID;
    }
    const candidates = [nextApprover(world, report), policyOf(world, policyID)?.ownerAccountID, ...adminsOf(world, policyID)];
    return candidates.find(isFit) ?? managerID;
}

/** Clients don't know who is away, but have to know who comes next. */
function awayFrom(world: World, report: Report, managerID = report.managerID ?? 0): number[] | null {
    const away = awayBehind(world, report, managerID);
    return away.length > 0 ? away : null;
}

const hasOtherManager = (world: World, report: Report) => managerFor(world, report) !== (report.managerID ?? 0);

function writePreview({service: {world}, change}: Books, report: Report) {
    const title = nameByFormula(world, report) ?? report.reportName;
    const text = summaryOf(world, {...report, reportName: title});
    const reportName = report.type === TYPE.IOU ? text : title;
    change.merge(`${REPORT}${report.reportID}`, {reportName});
    const [key, previewID = ''] = [`${REPORT_ACTIONS}${report.parentReportID}`, report.parentReportActionID];
    const preview = fieldsAt(world.shared(key), previewID);
    if (preview.actionName !== CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW) {
        return;
    }
    const message = [{type: 'COMMENT', html: escapeText(text), text, isEdited: false}];
    change.merge(key, {
        [previewID]: {
            message,
            childReportID: report.reportID,
            childType: report.type,
            childReportName: reportName,
            childOwnerAccountID: report.ownerAccountID,
            childManagerAccountID: report.managerID ?? null,
            childMoneyRequestCount: report.transactionCount,
            childStateNum: report.stateNum,
            childStatusNum: report.statusNum,
        },
    });
    if (reportOf(world, report.parentReportID)?.lastVisibleActionCreated === preview.created) {
        change.merge(`${REPORT}${report.parentReportID}`, lastMessageFields({...preview, message}));
    }
}

/**
 * A report that is paid, or outlives its workspace, shows only fields of its own, so it takes those of its workspace along. The title tells
 * that it has them.
 */
export function takeFieldsAlong({service: {world}, change}: Books, {reportID, policyID, type, fieldList}: Report) {
    if (type === TYPE.EXPENSE && !fieldList?.[TITLE]) {
        change.merge(`${REPORT}${reportID}`, {fieldList: {...policyOf(world, policyID)?.fieldList, ...fieldList}});
    }
}

/**
 * The fields of a paid report are its own, also while the payment waits for an account, until the payment is taken back. Those of one that has
 * outlived its workspace stay.
 */
function keepFields(books: Books, report: Report) {
    const {reportID, policyID, type, statusNum, isWaitingOnBankAccount, fieldList} = report;
    if (statusNum === STATUS_NUM.REIMBURSED || isWaitingOnBankAccount) {
        takeFieldsAlong(books, report);
    } else if (type === TYPE.EXPENSE && fieldList?.[TITLE] && policyOf(books.service.world, policyID)) {
        books.change.merge(`${REPORT}${reportID}`, {fieldList: {[TITLE]: null}});
    }
}

/**
 * Whoever has to act on a report, or is away while somebody does in their place, sees it, its chat with the trips there, and the threads of
 * its expenses, without finding them in the inbox unasked.
 */
function share({service: {world}, change}: Books, report: Report, trips = tripsOfChat(world, report.parentReportID)) {
    const admit = (reportID: string | undefined, accountIDs: number[]) => {
        const place = reportOf(world, reportID);
        const newcomers = accountIDs.filter((accountID) => accountID && place && !place.participants?.[accountID]);
        if (newcomers.length) {
            const participants = Object.fromEntries(newcomers.map((accountID) => [accountID, {notificationPreference: 'hidden'}]));
            change.merge(`${REPORT}${reportID}`, {participants});
        }
    };
    // Whoever has approved it may have left since
    const isToApprove = report.statusNum === STATUS_NUM.SUBMITTED && !closesOnSubmit(world, report.policyID);
    // An invoice belongs to the workspace: whoever sent it may be no admin any more
    const submitter = report.type === TYPE.INVOICE ? 0 : (report.ownerAccountID ?? 0);
    const overseers = report.type === TYPE.IOU ? [] : overseersOf(world, report.policyID);
    const approvers = isToApprove ? [report.managerID ?? 0, ...(report.insteadOf ?? [])] : [];
    const concerned = [submitter, ...overseers, ...payersOf(world, report), ...approvers];
    admit(report.parentReportID, concerned);
    trips.forEach((trip) => admit(trip.reportID, concerned));
    admit(report.reportID, concerned);
    for (const action of Object.values(world.shared(`${REPORT_ACTIONS}${report.reportID}`)).map((entry) => fieldsAt(entry))) {
        if (action.actionName === CONST.REPORT.ACTIONS.TYPE.IOU) {
            admit(textOf(action.childReportID), concerned);
        }
    }
}

/**
 * The thread of an only expense is listed as its report. Once an expense is left alone on one, whoever hears what was said about it finds it
 * there, as long as they see that report.
 */
function passOnThread(books: Books, {reportID, parentReportID, parentReportActionID = '', transactionCount}: Report) {
    const {world} = books.service;
    // Its totals may have been written already, with another report that the same command has changed
    const {childMoneyRequestCount} = fieldsAt(world.shared(`${REPORT_ACTIONS}${parentReportID}`), parentReportActionID);
    if (transactionCount !== 1 || childMoneyRequestCount === 1) {
        return;
    }
    for (const entry of Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`)).map((action) => fieldsAt(action))) {
        if (entry.actionName === CONST.REPORT.ACTIONS.TYPE.IOU && entry.childVisibleActionCount) {
            const {participants = {}} = reportOf(world, textOf(entry.childReportID)) ?? {};
            followersOf({participants})
                .filter((accountID) => participants[accountID]?.notificationPreference !== CONST.REPORT.NOTIFICATION_PREFERENCE.MUTE)
                .filter((accountID) => world.canSee(accountID, `${REPORT}${reportID}`))
                .forEach((accountID) => letHear(books, reportID, accountID));
        }
    }
}

/**
 * Where the talk about an only expense has left with it, nobody finds an empty report in the inbox. It brings back whoever hears of it. Guests
 * in a report alone would lose their place in it.
 */
function silenceEmptied({service: {world}, change}: Books, report: Report) {
    const {reportID, parentReportID, parentReportActionID = '', transactionCount, participants = {}} = report;
    const {childMoneyRequestCount} = fieldsAt(world.shared(`${REPORT_ACTIONS}${parentReportID}`), parentReportActionID);
    if (transactionCount !== 0 || !childMoneyRequestCount || sortedActions(world, reportID).some(isVisible)) {
        return;
    }
    const {ALWAYS, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;
    const chat = reportOf(world, parentReportID);
    const listeners = Object.keys(participants).filter(
        (accountID) => participants[accountID]?.notificationPreference === ALWAYS && chat?.participants?.[accountID],
    );
    if (listeners.length > 0) {
        const silenced = Object.fromEntries(listeners.map((accountID) => [accountID, {notificationPreference: HIDDEN}]));
        change.merge(`${REPORT}${reportID}`, {participants: silenced});
    }
}

/**
 * Whether a report waits for nobody: its workspace is gone, or its owner has left that, where nobody pays them any more, with a draft which
 * no schedule submits or with what is approved. A payment that is on its way still waits for an account.
 */
function isStranded(world: World, report: Report): boolean {
    if (report.isWaitingOnBankAccount) {
        return false;
    }
    const isOver = !!world.shared(`${REPORT_NAME_VALUE_PAIRS}${report.parentReportID}`).private_isArchived;
    const task = turnOf(world, report)?.task;
    const isLeft = task === 'add' || task === 'pay' || (task === 'submit' && !isSubmittedByItself(world, report));
    return !policyOf(world, report.policyID) || (isOver && isLeft);
}

/** Says what a report waits for, if anything can still happen to it. */
export function writeNextStep({service: {world}, change}: Books, report: Report) {
    if (report.type === TYPE.EXPENSE && isStranded(world, report)) {
        change.set(`${NEXT_STEP}${report.reportID}`, null);
        change.merge(`${REPORT}${report.reportID}`, {nextStep: null});
    } else if (report.type === TYPE.EXPENSE) {
        const nextStep = nextStepOf(world, report);
        change.set(`${NEXT_STEP}${report.reportID}`, nextStep);
        // A merge keeps what it is not told to drop.
        const dropped = {
            message: null,
            actorAccountID: nextStep.actorAccountID ?? null,
            eta: nextStep.eta ? {etaKey: null, dateTime: null, ...nextStep.eta} : null,
        };
        change.merge(`${REPORT}${report.reportID}`, {nextStep: {...nextStep, ...dropped}});
    }
}

/**
 * Checks the expenses of reports that share a chat, since duplicates may span them. A client has guessed the violations of what it
 * changed, so those are sent even when they are as before.
 */
function writeViolations(books: Books, reports: Report[], isTouched: (expense: Transaction) => boolean, isGuessed = isTouched) {
    const {world} = books.service;
    const groupByDay = (some: Report[]) =>
        groupBy(
            some.flatMap(({reportID}) => expensesOf(world, reportID)),
            dayOf,
        );
    const waiting = groupByDay(reports.filter(isUndecided));
    const settled = groupByDay(reportsOfChat(world, reports[0]?.parentReportID).filter((report) => !isUndecided(report)));
    for (const report of reports) {
        let hasChanged = false;
        const sameReport = expensesOf(world, report.reportID);
        for (const expense of sameReport) {
            const day = dayOf(expense);
            const violations = findViolations(world, report, expense, {
                sameReport,
                sameDay: waiting[day] ?? [],
                settled: settled[day] ?? [],
                isTouched: isTouched(expense),
            });
            if (isGuessed(expense) || !isDeepStrictEqual(violations, violationsOf(world, expense.transactionID))) {
                books.change.set(`${TRANSACTION_VIOLATIONS}${expense.transactionID}`, violations);
                hasChanged = true;
            }
        }
        if (hasChanged) {
            writeNextStep(books, report);
        }
    }
}

function writeDots({service: {world}, change}: Books, chatID: string | undefined) {
    const awaited = reportsOfChat(world, chatID).flatMap((report) => {
        const turn = turnOf(world, report);
        const isIdle = !turn || turn.task === 'add' || (turn.task === 'submit' && isSubmittedByItself(world, report));
        return isIdle ? [] : turn.accountIDs;
    });
    for (const accountID of Object.keys(reportOf(world, chatID)?.participants ?? {}).map(Number)) {
        change.mergeOwn(accountID, `${REPORT}${chatID}`, {hasOutstandingChildRequest: awaited.includes(accountID)});
    }
}

const formerNoteOf = (id: string) => `formerReports_${id}`;

/** The reports on which something stood before, or for its owner's client. */
export const formerReportsOf = (world: World, id: string) => Object.keys(fieldsAt(world.vault.read('service', formerNoteOf(id))));

/** Notes a report on which a client may still believe an expense to be, or the chat in which it may look for a report. */
export function noteFormerReport({service: {world}, change}: Books, id: string, reportID: string | undefined) {
    if (reportID) {
        change.note(formerNoteOf(id), {...fieldsAt(world.vault.read('service', formerNoteOf(id))), [reportID]: true});
    }
}

/** A client that was away looks for a report in the chat that it has left, and has guessed there which one the next expense goes to. */
function repeatCollecting({service: {world}, change}: Books, {reportID}: Report) {
    for (const chat of formerReportsOf(world, reportID).flatMap((chatID) => reportOf(world, chatID) ?? [])) {
        change.merge(`${REPORT}${chat.reportID}`, {iouReportID: chat.iouReportID ?? null});
    }
}

/** A client that was offline books its change of an expense where it last saw it, so what it has reckoned there is sent again. */
function repeatFormerReports(books: Books) {
    const {world} = books.service;
    const touched = books.change.writes.filter(({key}) => key.startsWith(TRANSACTION)).map(({key}) => key.slice(TRANSACTION.length));
    for (const reportID of new Set([...new Set(touched)].flatMap((transactionID) => formerReportsOf(world, transactionID)))) {
        const report = reportOf(world, reportID);
        if (report) {
            writeTotals(books, report);
            writeNextStep(books, reportOf(world, reportID) ?? report);
            refreshLastMessage(world, books.change, reportID);
        }
    }
}

function settleViolations(books: Books, reports: Report[]) {
    const touched = new Set(books.change.writes.map(({key}) => key));
    writeViolations(books, reports, ({transactionID}) => touched.has(`${TRANSACTION}${transactionID}`));
}

/**
 * Works out all that follows from a report's expenses and state: totals in its currency, its preview, who sees it, violations,
 * the next step, whose inbox gets a dot, and the limits of the cards that paid. A handler calls it last, for each report that it changed.
 */
export function settleReport(books: Books, reportID: string | undefined) {
    const {world} = books.service;
    repeatFormerReports(books);
    const before = reportOf(world, reportID);
    if (!before || !isMoneyReport(before)) {
        return;
    }
    if (isUndecided(before)) {
        followCurrency(books, before);
    }
    if (before.type === TYPE.EXPENSE && isUndecided(before)) {
        hideLostTags(books, before);
        followRenames(books, before);
        followFields(books, before);
    }
    forgetTaxNames(books, before);
    writeTotals(books, reportOf(world, reportID) ?? before);
    const totalled = reportOf(world, reportID) ?? before;
    const managerID = managerFor(world, totalled);
    if (managerID) {
        // Also when it stays the same, since a client has guessed it
        books.change.merge(`${REPORT}${reportID}`, {managerID, insteadOf: awayFrom(world, totalled, managerID)});
    }
    const report = reportOf(world, reportID) ?? before;
    share(books, report);
    passOnThread(books, report);
    silenceEmptied(books, report);
    keepFields(books, report);
    writeFormulaFields(books, reportOf(world, reportID) ?? report);
    writePreview(books, report);
    const others = reportsOfChat(world, report.parentReportID).filter((other) => other.reportID !== reportID && isUndecided(other));
    settleViolations(books, [report, ...others]);
    writeNextStep(books, report);
    letGo(books, report.parentReportID);
    new Set([...formerReportsOf(world, report.reportID), report.parentReportID]).forEach((chatID) => writeDots(books, chatID));
    repeatCollecting(books, report);
    countSpendOn(books, expensesOf(world, report.reportID));
}

/**
 * What an unpaid report comes to and is called, once its workspace has another currency or name. The rest follows with `settleWorkspace`:
 * thousands of reports would take minutes one by one.
 */
export function restateReport(books: Books, before: Report) {
    const read = () => reportOf(books.service.world, before.reportID) ?? before;
    if (isUndecided(before)) {
        followCurrency(books, before);
        writeTotals(books, read());
    }
    writeFormulaFields(books, read());
    writePreview(books, read());
}

/** Titles and fields may name whose report it is by a login that is another one now. Few do, and somebody may have thousands of reports. */
export function restateReportsOf(books: Books, ownerID: number) {
    const {world} = books.service;
    for (const before of world.homesOf(ownerID, 'report_').flatMap((reportID) => reportOf(world, reportID) ?? [])) {
        if (before.type === TYPE.EXPENSE && before.ownerAccountID === ownerID && before.statusNum !== STATUS_NUM.REIMBURSED) {
            writeFormulaFields(books, before);
            const report = reportOf(world, before.reportID) ?? before;
            const title = nameByFormula(world, report);
            if (title && title !== report.reportName) {
                writePreview(books, report);
            }
        }
    }
}

/** Every report that has had expenses. */
const reportsWithExpenses = (world: World) => [...world.index.transactionsOfReport.keys()].flatMap((id) => reportOf(world, id) ?? []);

/** After somebody has gone away, is back, or approves no more. What waits stays with whoever has it. */
export function settleStandIns(books: Books, reports = reportsWithExpenses(books.service.world)) {
    const {world} = books.service;
    for (const report of reports.filter(({type, statusNum}) => type === TYPE.EXPENSE && statusNum === STATUS_NUM.SUBMITTED)) {
        const insteadOf = awayFrom(world, report);
        if (!isDeepStrictEqual(insteadOf, report.insteadOf ?? null)) {
            books.change.merge(`${REPORT}${report.reportID}`, {insteadOf});
            share(books, reportOf(world, report.reportID) ?? report);
        }
    }
}

/** For a chat that a report has left, by deletion or by a move. */
export function settleChat(books: Books, chatID: string | undefined) {
    repeatFormerReports(books);
    settleViolations(books, reportsOfChat(books.service.world, chatID).filter(isUndecided));
    writeDots(books, chatID);
}

/** After midnight, when drafts may hold expenses that have become older than their workspace allows. */
export function settleAges(books: Books, reports: readonly Report[]) {
    const undecided = reports.filter((report) => report.type === TYPE.EXPENSE && isUndecided(report));
    for (const ofChat of Object.values(groupBy(undecided, ({parentReportID = ''}) => parentReportID))) {
        writeViolations(books, ofChat, () => false);
    }
}

/** After a setting has changed: who sees the workspace's reports; the violations, next steps and dots of those not yet paid. */
export function settleWorkspace(books: Books, policyID: string) {
    const {world} = books.service;
    const read = () => reportsWithExpenses(world).filter((report) => report.policyID === policyID && report.type === TYPE.EXPENSE);
    for (const {reportID} of read().filter((report) => hasOtherManager(world, report))) {
        settleReport(books, reportID);
    }
    settleStandIns(books, read());
    const reports = read();
    // A chat may hold thousands of reports
    const tripsIn = memoize((chatID: string | undefined) => tripsOfChat(world, chatID));
    for (const report of reports) {
        share(books, report, tripsIn(report.parentReportID));
    }
    new Set(reports.map(({parentReportID}) => parentReportID)).forEach((chatID) => letGo(books, chatID));
    const unpaid = reports.filter(({statusNum}) => statusNum !== STATUS_NUM.REIMBURSED);
    for (const [chatID, ofChat] of Object.entries(groupBy(unpaid, ({parentReportID = ''}) => parentReportID))) {
        const [isTouched, isGuessed] = [() => false, () => true];
        writeViolations(books, ofChat, isTouched, isGuessed);
        writeDots(books, chatID);
    }
}
