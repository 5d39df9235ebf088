import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {amountOf, dayOf, expenseFor, expensesOf, ownExpenseOf, partiesOf, reportOf, settlementOf, signOf} from '../../books';
import {isVisible, messageOf, sortedActions} from '../../chats/chats';
import type {Call} from '../../Command';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import {whisperedTo} from '../../store/reading';
import type {World} from '../../store/World';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {DATA_TYPES, WITHDRAWAL_TYPE} = CONST.SEARCH;
const {ACTIONS, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;

/** One result: an expense, a report with its expenses, a task or a message. */
export interface Item {
    id: string;
    /** None for an expense that is only tracked. */
    report?: Report;
    expenses: Transaction[];
    message?: Fields;
    /** Who spent, wrote or assigned it. */
    fromID?: number;
    /** Who decides on it, or gets the money. */
    toID?: number;
    /** A day, or a time. */
    date: string;
}

/** The kinds of reports that each kind of search looks through. */
const REPORT_TYPES = new Map<string, ReadonlyArray<string | undefined>>([
    [DATA_TYPES.EXPENSE, [TYPE.EXPENSE, TYPE.IOU]],
    [DATA_TYPES.TRIP, [TYPE.EXPENSE, TYPE.IOU]],
    [DATA_TYPES.EXPENSE_REPORT, [TYPE.EXPENSE, TYPE.IOU]],
    [DATA_TYPES.INVOICE, [TYPE.INVOICE]],
    [DATA_TYPES.TASK, [TYPE.TASK]],
    [DATA_TYPES.CHAT, [TYPE.CHAT, TYPE.TASK, TYPE.EXPENSE, TYPE.IOU, TYPE.INVOICE]],
]);

const NO_MESSAGES: readonly unknown[] = [ACTIONS.TYPE.CREATED, ACTIONS.TYPE.CLOSED, ACTIONS.TYPE.REPORT_PREVIEW];

/** What was spent, as people see it. */
export const spentOn = (expense: Transaction, report: Report | undefined) => signOf(report) * amountOf(expense) || 0;

export const reservationsOf = ({receipt}: Transaction) => receipt?.reservationList ?? [];

/** The payment that stands: none for a report whose payment was cancelled. */
export function paymentOf(world: World, report: Report | undefined): Fields | undefined {
    return report?.statusNum === CONST.REPORT.STATUS_NUM.REIMBURSED
        ? sortedActions(world, report.reportID).find((entry) => fieldsAt(entry.originalMessage).type === CONST.IOU.REPORT_ACTION_TYPE.PAY)
        : undefined;
}

/** The payment by which money left a workspace's bank account. */
export function withdrawalOf(world: World, report: Report | undefined): Fields | undefined {
    const payment = report?.type === TYPE.EXPENSE ? paymentOf(world, report) : undefined;
    return fieldsAt(payment?.originalMessage).paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE ? undefined : payment;
}

/**
 * The withdrawal that paid an expense back, or paid the issuer of the card that it was bought with. What the company has paid otherwise is
 * part of none. `payment` is that of its report.
 */
export function withdrawalOfExpense(world: World, expense: Transaction, payment: Fields | undefined) {
    if (payment && expense.reimbursable !== false) {
        return {id: textOf(payment.reportActionID), time: textOf(payment.created), type: WITHDRAWAL_TYPE.REIMBURSEMENT};
    }
    const settlement = settlementOf(world, expense);
    return settlement && {...settlement, type: WITHDRAWAL_TYPE.TALLIVO_CARD};
}

export function withdrawalsFor(world: World, {report, expenses}: Pick<Item, 'report' | 'expenses'>) {
    const payment = withdrawalOf(world, report);
    return expenses.flatMap((expense) => withdrawalOfExpense(world, expense, payment) ?? []);
}

function messagesOf(world: World, report: Report): Item[] {
    const isSaid = (entry: Fields) => {
        const isOfKind =
            report.type === TYPE.CHAT ? !NO_MESSAGES.includes(entry.actionName) : entry.actionName === ACTIONS.TYPE.ADD_COMMENT;
        return isOfKind && whisperedTo(entry).length === 0 && isVisible(entry) && !!messageOf(entry).html;
    };
    return sortedActions(world, report.reportID)
        .filter(isSaid)
        .map((message) => ({
            id: textOf(message.reportActionID),
            report,
            expenses: [],
            message,
            fromID: Number(message.actorAccountID),
            date: textOf(message.created),
        }));
}

function trackedBy(world: World, accountID: number): Transaction[] {
    return world.vault
        .entries(`${accountID}`, TRANSACTION)
        .flatMap(([key]) => ownExpenseOf(world, accountID, key.slice(TRANSACTION.length)) ?? [])
        .filter(({reportID}) => reportID === UNREPORTED_REPORT_ID);
}

const expenseItem = (expense: Transaction, parties: Pick<Item, 'fromID' | 'toID'>, report?: Report): Item => ({
    id: expense.transactionID,
    report,
    expenses: [expense],
    ...parties,
    date: dayOf(expense),
});

function reportItem(world: World, accountID: number, report: Report): Item {
    const expenses = expensesOf(world, report.reportID).map((expense) => expenseFor(world, accountID, expense));
    // Not every report says when it began; its newest expense or its first entry is close to it.
    const date = report.created ?? expenses.map(dayOf).sort().at(-1) ?? textOf(sortedActions(world, report.reportID).at(-1)?.created);
    return {id: report.reportID, report, expenses, ...partiesOf(world, report), date};
}

/** Whoever is in a chat reads its threads and tasks too, opened or not. */
function withThreads(world: World, reportIDs: readonly string[]): Set<string> {
    const found = new Set(reportIDs);
    for (const reportID of found) {
        world
            .reportsBelow(reportID)
            .filter(({type}) => type === TYPE.CHAT || type === TYPE.TASK)
            .forEach((thread) => found.add(textOf(thread.reportID)));
    }
    return found;
}

/** Everything of one kind that an account can see. */
export function listItems({service: {world}, accountID}: Call, type: string): Item[] {
    const ownIDs = world.homesOf(accountID, 'report_');
    const reports = [...(type === DATA_TYPES.CHAT ? withThreads(world, ownIDs) : ownIDs)]
        .filter((reportID) => REPORT_TYPES.get(type)?.includes(reportOf(world, reportID)?.type))
        // With what is the account's own in it, such as when it was read.
        .map((reportID) => world.view(accountID, `${REPORT}${reportID}`) as Report);
    if (type === DATA_TYPES.CHAT) {
        return reports.flatMap((report) => messagesOf(world, report));
    }
    if (type !== DATA_TYPES.EXPENSE && type !== DATA_TYPES.TRIP) {
        return reports.map((report) => reportItem(world, accountID, report));
    }
    const items = [
        ...reports.flatMap((report) => {
            const parties = partiesOf(world, report);
            return expensesOf(world, report.reportID).map((expense) => expenseItem(expense, parties, report));
        }),
        ...trackedBy(world, accountID).map((expense) => expenseItem(expense, {fromID: accountID})),
    ];
    return type === DATA_TYPES.TRIP ? items.filter(({expenses}) => expenses.flatMap(reservationsOf).length > 0) : items;
}
