/*
 * Writes money reports with their expenses, entries and decisions. plantMoneyReports sorts the
 * reports and hands them on one by one. For each, plantMoneyReport creates the report and its
 * preview in the chat, plantExpense adds the transactions, settleReport brings the report up to
 * date, plantDecisions adds the submitting, approving and paying, and a second settling follows.
 * Between these steps the report is read back from the world, because each may have changed it.
 * The chats and workspaces must exist before all this.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {approvalChain, formatAmount, payersOf, policyOf, reportOf, settleReport, signOf} from '../books';
import type {Change} from '../store/Change';
import {comment} from '../chats/chats';
import {merged, type Fields} from '../store/records';
import type {World} from '../store/World';
import {STUDIO_CARDS} from './companyCards';
import type {SeedChat, SeedCompany, SeedExpense, SeedReport} from './format';
import type {Timeline} from './Timeline';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {STATE_NUM, STATUS_NUM, ACTIONS, TYPE} = CONST.REPORT;
const MINUTE = 60_000;

/**
 * Forwarded has the same numbers as submitted; the two differ in the manager and the entries that
 * plantDecisions writes. Paid keeps the approved state and changes the status alone.
 */
const STATES = {
    open: {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN},
    submitted: {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED},
    forwarded: {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED},
    approved: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
    paid: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED},
};

/**
 * What the functions below pass along. It comes from plantCompany, but change is swapped for a new
 * one for each report.
 */
interface Ground {
    world: World;
    change: Change;
    timeline: Timeline;
    people: SeedCompany['people'];
    idOf: (name: string) => number;
    plantReport: (chat: Pick<SeedChat, 'reportID' | 'people' | 'hiddenFor' | 'messages'>, at: string, fields: Fields) => void;
}

/**
 * The text is plain and gets escaped here, because comment takes HTML. The entry is stored under
 * its reportActionID, so IDs must differ within a report.
 */
function addEntry({world, change}: Ground, reportID: string, accountID: number, text: string, fields: Fields & {reportActionID: string}) {
    change.merge(`${REPORT_ACTIONS}${reportID}`, {[fields.reportActionID]: comment(world, accountID, escapeText(text), fields)});
}

/**
 * Finds the workspace's distance unit by name and takes the first of its rates; plantPolicy writes
 * a single one. Without such a unit both IDs stay undefined.
 */
function distanceOf({world}: Ground, policyID: string | undefined, miles: number): Transaction['comment'] {
    const unit = Object.values(policyOf(world, policyID)?.customUnits ?? {}).find(({name}) => name === CONST.CUSTOM_UNITS.NAME_DISTANCE);
    return {
        type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT,
        customUnit: {
            name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
            customUnitID: unit?.customUnitID,
            customUnitRateID: Object.keys(unit?.rates ?? {})[0],
            quantity: miles,
            distanceUnit: 'mi',
        },
    };
}

/** IDs follow from the report's and the position, so that tests can name them: the expense, then 1 for its entry and 5 for its thread. */
function plantExpense(ground: Ground, seed: SeedReport, report: Report, position: number, expense: SeedExpense) {
    const {change, timeline, idOf, plantReport} = ground;
    const [merchant, amount, day, category, tag, paid, more] = expense;
    // Position 3 in report 4200000000000200 gives 420000000000020003, and its entry, hold and
    // thread add a 1, 2 or 5 to that.
    const transactionID = `${report.reportID}${String(position).padStart(2, '0')}`;
    const [reportActionID, holdID, threadID] = [`${transactionID}1`, `${transactionID}2`, `${transactionID}5`];
    // Falls between the report's created action, 1000 ms before its time, and that time itself:
    // position 1 is 99 ms early and position 6 is 94, so the expenses keep their order. This holds
    // for positions below 100.
    const created = timeline.time(seed.at, position - 100);
    // onHold is a count, not a flag: 2 holds the first two expenses, and none is held when it is
    // missing.
    const isOnHold = position <= (seed.onHold ?? 0);
    const currency = more?.currency ?? report.currency ?? CONST.CURRENCY.USD;
    const receipt = {
        source: `/files/receipts/${transactionID}.svg`,
        filename: `${merchant}.svg`,
        state: CONST.IOU.RECEIPT_STATE.SCAN_COMPLETE,
    };
    // paid is 'cash', 'card' or a number of miles. Miles bring a distance comment and no receipt,
    // while a card makes the expense non-reimbursable and links it to the owner's studio card. The
    // || 0 turns the -0 that a negative sign makes of a zero amount into plain 0.
    const transaction: Transaction = {
        transactionID,
        reportID: report.reportID,
        amount: signOf(report) * amount || 0,
        currency,
        created: timeline.day(day),
        inserted: created,
        merchant,
        category,
        tag,
        billable: false,
        reimbursable: paid !== 'card',
        comment: {...(typeof paid === 'number' && distanceOf(ground, report.policyID, paid)), ...(isOnHold && {hold: holdID})},
        ...(paid === 'card' && {
            cardID: STUDIO_CARDS + idOf(seed.owner),
            cardName: 'Studio card',
            managedCard: true,
            status: CONST.TRANSACTION.STATUS.POSTED,
        }),
        ...(typeof paid !== 'number' && {receipt}),
    };
    const dates = {start: `${transaction.created} 06:00:00`, end: `${transaction.created} 11:00:00`};
    // An expense with sub-rates gets a period on its own day, from 06:00 to 11:00; others get
    // nothing here.
    const period = more?.comment?.customUnit?.subRates ? {comment: {customUnit: {attributes: {dates}}}} : {};
    change.set(`${TRANSACTION}${transactionID}`, merged(merged(transaction, more ?? {}), period));

    // Nobody has opened the expenses of old reports, so they have no thread yet.
    const hasThread = seed.state !== 'paid';
    const text = `${formatAmount(amount, currency)} for ${merchant}`;
    addEntry(ground, report.reportID, idOf(seed.owner), text, {
        reportActionID,
        created,
        actionName: ACTIONS.TYPE.IOU,
        originalMessage: {
            type: CONST.IOU.REPORT_ACTION_TYPE.CREATE,
            amount,
            currency,
            IOUTransactionID: transactionID,
            IOUReportID: report.reportID,
        },
        ...(hasThread && {childReportID: threadID, childType: TYPE.CHAT}),
    });
    if (hasThread) {
        plantReport({reportID: threadID, people: [seed.owner], hiddenFor: [seed.owner], messages: []}, seed.at, {
            parentReportID: report.reportID,
            parentReportActionID: reportActionID,
            policyID: report.policyID,
            reportName: text,
        });
    }
    // The entry goes into the expense's thread, which a paid report doesn't plant, so onHold is
    // meant for reports in other states. The transaction's hold field names this entry's ID.
    if (isOnHold) {
        addEntry(ground, threadID, idOf(seed.owner), 'held this expense', {
            reportActionID: holdID,
            created,
            actionName: ACTIONS.TYPE.HOLD,
            originalMessage: {},
        });
    }
}

/** Puts a report into the hands that its state and the workspace's workflow say, with the entries of the way there. */
function plantDecisions(ground: Ground, {state, at}: SeedReport, report: Report) {
    const {world, change, timeline} = ground;
    const {reportID, currency = CONST.CURRENCY.USD} = report;
    // The total carries the report's sign, and applying the sign once more gives the plain amount
    // for the texts.
    const amount = signOf(report) * (report.total ?? 0);
    let count = 0;
    // Numbers the decisions and sets them a minute apart: the first ends in 801 and has the
    // report's time, the next ends in 802 and is a minute later. The time is returned so that the
    // report's submitted and approved fields match their entries.
    const tell = (accountID: number | undefined, verb: string, actionName: string, more?: Fields) => {
        const created = timeline.time(at, count * MINUTE);
        count += 1;
        addEntry(ground, reportID, accountID ?? 0, `${verb} ${formatAmount(amount, currency)}`, {
            reportActionID: `${reportID}80${count}`,
            created,
            actionName,
            originalMessage: {amount, currency, expenseReportID: reportID, ...more},
        });
        return created;
    };
    if (report.type === TYPE.EXPENSE) {
        const chain = approvalChain(world, report);
        const isOnFirstDesk = state === 'open' || state === 'submitted';
        change.merge(`${REPORT}${reportID}`, {managerID: isOnFirstDesk ? chain[0] : chain.at(-1)});
        if (state !== 'open') {
            change.merge(`${REPORT}${reportID}`, {submitted: tell(report.ownerAccountID, 'submitted', ACTIONS.TYPE.SUBMITTED)});
        }
        // All but the last approver forward the report. With three approvers, a paid one gets a
        // submission, two forwardings, an approval and a payment, 801 to 805; a forwarded one
        // stops at 803, with the third approver as manager.
        for (const accountID of isOnFirstDesk ? [] : chain.slice(0, -1)) {
            tell(accountID, 'approved', ACTIONS.TYPE.FORWARDED);
        }
        if (state === 'approved' || state === 'paid') {
            change.merge(`${REPORT}${reportID}`, {approved: tell(chain.at(-1), 'approved', ACTIONS.TYPE.APPROVED)});
        }
    }
    if (state === 'paid') {
        const payment = {type: CONST.IOU.REPORT_ACTION_TYPE.PAY, paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE, IOUReportID: reportID};
        tell(payersOf(world, report)[0], 'paid', ACTIONS.TYPE.IOU, payment);
    }
}

function plantMoneyReport(ground: Ground, seed: SeedReport) {
    const {world, change, timeline, people, idOf, plantReport} = ground;
    const {reportID, name, chatID, owner, debt, state, at, expenses, shownTo = [], comments = []} = seed;
    const books = {service: {world}, change};
    const chat = reportOf(world, chatID);
    // Everybody in the chat joins the report. The owner is taken out here and put first below,
    // since plantReport gives the first person the admin role.
    const names = Object.keys(people).filter((other) => other !== owner && chat?.participants?.[idOf(other)]);
    const previewID = `${reportID}9`;
    const members = [owner, ...names];
    plantReport({reportID, people: members, hiddenFor: members.filter((member) => !shownTo.includes(member)), messages: comments}, at, {
        type: debt?.type ?? TYPE.EXPENSE,
        reportName: name,
        policyID: chat?.policyID,
        policyName: chat?.policyName,
        ownerAccountID: idOf(owner),
        managerID: debt && idOf(debt.payer),
        parentReportID: chatID,
        parentReportActionID: previewID,
        chatReportID: chatID,
        currency: policyOf(world, chat?.policyID)?.outputCurrency ?? CONST.CURRENCY.USD,
        ...STATES[state],
    });
    addEntry(ground, chatID, idOf(owner), name, {
        reportActionID: previewID,
        created: timeline.time(at),
        actionName: ACTIONS.TYPE.REPORT_PREVIEW,
        originalMessage: {linkedReportID: reportID},
    });
    const read = () => reportOf(world, reportID) ?? {reportID};
    expenses.forEach((expense, position) => plantExpense(ground, seed, read(), position + 1, expense));
    // The chain depends on the total, and all that is settled on who has the report.
    settleReport(books, reportID);
    // Reads the report again, because the decisions need the total that the settling has brought
    // about.
    plantDecisions(ground, seed, read());
    settleReport(books, reportID);
    // A debt in whatever state, or an expense report that is open or submitted, becomes the chat's
    // current report; an invoice does not.
    if (debt?.type === TYPE.IOU || (!debt && (state === 'open' || state === 'submitted'))) {
        change.merge(`${REPORT}${chatID}`, {iouReportID: reportID});
    }
}

/** Oldest first, so that each chat ends up naming its newest report that still takes expenses. */
export function plantMoneyReports(ground: Ground, reports: SeedReport[]) {
    const timeOf = ({at}: SeedReport) => ground.timeline.time(at);
    // toSorted leaves the seed's own array as it is, and reports of the same time keep their
    // order.
    for (const report of reports.toSorted((one, other) => timeOf(one).localeCompare(timeOf(other)))) {
        // Settling looks through all that its change has written, so each report gets one of its own.
        ground.world.change((change) => plantMoneyReport({...ground, change}, report));
    }
}
