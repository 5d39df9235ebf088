/*
 * Decides whether one search result passes the filters of a client. matchesFilters walks the tree
 * down to its leaves, where valuesOf reads from the item, as text, what the key stands for, and
 * matchesValue compares these values with the wanted ones by the rules for that key. Days and
 * amounts both go through order and compare, which share the signs -1, 0 and 1. Nothing is kept
 * between calls, but the names of periods depend on the clock.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Call} from '../Command';
import {fieldsAt, isFields, textOf, type Fields} from '../records';

const {ACTION_FILTERS, CATEGORY_EMPTY_VALUE, DATE_PRESETS, HAS_VALUES, IS_VALUES, REPORT_STATUS_NUMS, TAG_EMPTY_VALUE, TRANSACTION_TYPE} =
    CONST.SEARCH;

/** One result: an expense, a report with its expenses, or a message, always with its report. */
export interface Item {
    report: Fields;
    /**
     * Read by valuesOf only if transactions is not there.
     */
    transaction?: Fields;
    transactions?: Fields[];
    action?: Fields;
}

const yesOrNo = (value: unknown) => (value ? CONST.SEARCH.BOOLEAN.YES : CONST.SEARCH.BOOLEAN.NO);
/**
 * A tag becomes a space and is not just dropped, so that words parted by nothing but a line break
 * don't run together.
 */
const plainText = (html: unknown) => textOf(html).replace(/<[^>]*>/g, ' ');

function expenseType(expense: Fields): string {
    const unit = fieldsAt(expense, 'comment', 'customUnit').name;
    if (unit === CONST.CUSTOM_UNITS.NAME_DISTANCE) {
        return TRANSACTION_TYPE.DISTANCE;
    }
    if (unit === CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL) {
        return TRANSACTION_TYPE.PER_DIEM;
    }
    return expense.managedCard || expense.cardID ? TRANSACTION_TYPE.CARD : TRANSACTION_TYPE.CASH;
}

/** What the account that asks is expected to do with a report. */
function actionsOf({statusNum, ownerAccountID, managerID}: Fields, accountID: number): string[] {
    return [
        statusNum === REPORT_STATUS_NUMS.drafts && ownerAccountID === accountID ? ACTION_FILTERS.SUBMIT : '',
        statusNum === REPORT_STATUS_NUMS.outstanding && managerID === accountID ? ACTION_FILTERS.APPROVE : '',
        statusNum === REPORT_STATUS_NUMS.approved && managerID === accountID ? ACTION_FILTERS.PAY : '',
        statusNum === REPORT_STATUS_NUMS.paid && managerID === accountID ? ACTION_FILTERS.EXPORT : '',
    ].filter(Boolean);
}

const amountOf = ({modifiedAmount, amount}: Fields) => textOf(Math.abs(Number(modifiedAmount || amount || 0)));

/** The values that one result has for a filter. */
function valuesOf(key: string, {report, transaction, transactions, action}: Item, {accountID, service}: Call): string[] {
    const expenses = transactions ?? (transaction ? [transaction] : []);
    const ofExpenses = (read: (expense: Fields) => unknown) => expenses.map((expense) => textOf(read(expense)));
    const people = service.world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const nameOf = (id: unknown) => textOf(fieldsAt(people, textOf(id)).displayName);
    switch (key) {
        case 'date':
            // The expense gives the day before the message, and the report comes last. Ten
            // characters keep the day alone: 2024-03-15 10:22:01 becomes 2024-03-15, the form that
            // daysOf works with.
            return [textOf((transaction ?? action ?? report).created).slice(0, 10)];
        case 'submitted':
        case 'approved':
            return [textOf(report[key]).slice(0, 10)];
        case 'amount':
        case 'purchaseAmount':
            return expenses.map(amountOf);
        case 'total':
            return [textOf(Math.abs(Number(report.total) || 0))];
        case 'currency':
        case 'purchaseCurrency':
        case 'groupCurrency':
            return ofExpenses(({modifiedCurrency, currency}) => modifiedCurrency || currency);
        case 'expenseType':
            return expenses.map(expenseType);
        case 'merchant':
            return ofExpenses(({modifiedMerchant, merchant}) => modifiedMerchant || merchant);
        case 'description':
            return [...expenses.map((expense) => plainText(fieldsAt(expense, 'comment').comment)), plainText(report.description)];
        case 'category':
        case 'cardID':
        case 'taxRate':
            return ofExpenses((expense) => expense[key]);
        case 'tag':
            // A tag of several levels is met as a whole and by each level: A:B gives A:B, A and B.
            return expenses.flatMap((expense) => [textOf(expense.tag), ...textOf(expense.tag).split(':')]);
        case 'reimbursable':
        case 'billable':
            return expenses.map((expense) => yesOrNo(expense[key]));
        case 'from':
            return [textOf(action ? action.actorAccountID : report.ownerAccountID)];
        case 'to':
        case 'payer':
        case 'assignee':
            return [textOf(report.managerID)];
        case 'reportID':
            return [textOf(report.reportID)];
        case 'in':
            return [textOf(report.reportID), textOf(report.parentReportID)];
        case 'title':
            return [textOf(report.reportName)];
        case 'action':
            return actionsOf(report, accountID);
        case 'has':
            return [
                expenses.some((expense) => fieldsAt(expense, 'receipt').source) ? HAS_VALUES.RECEIPT : '',
                expenses.some(({category}) => category) ? HAS_VALUES.CATEGORY : '',
                expenses.some(({tag}) => tag) ? HAS_VALUES.TAG : '',
                /<a /.test(htmlOf(action)) ? HAS_VALUES.LINK : '',
                /data-tallivo-source|<img/.test(htmlOf(action)) ? HAS_VALUES.ATTACHMENT : '',
            ];
        case 'is': {
            const isUnread = textOf(report.lastReadTime) < textOf(report.lastVisibleActionCreated);
            return [isUnread ? IS_VALUES.UNREAD : IS_VALUES.READ, report.isPinned ? IS_VALUES.PINNED : ''];
        }
        case 'keyword':
            return [
                [
                    report.reportName,
                    nameOf(action ? action.actorAccountID : report.ownerAccountID),
                    action ? '' : nameOf(report.managerID),
                    plainText(htmlOf(action)),
                    ...expenses.flatMap((expense) => [
                        expense.modifiedMerchant || expense.merchant,
                        expense.category,
                        expense.tag,
                        plainText(fieldsAt(expense, 'comment').comment),
                    ]),
                ]
                    .map(textOf)
                    .join(' '),
            ];
        // A key that is not listed has no values, so a filter on it fails with each operator but
        // neq.
        default:
            return [];
    }
}

const htmlOf = (action: Fields | undefined) =>
    (Array.isArray(action?.message) ? action.message : []).map((part: unknown) => textOf(fieldsAt(part).html)).join(' ');

/** The first and last day that a date or the name of a period stands for. */
function daysOf(value: string): [string, string] {
    const monthBack = value === DATE_PRESETS.THIS_MONTH ? 0 : 1;
    if (value !== DATE_PRESETS.THIS_MONTH && value !== DATE_PRESETS.LAST_MONTH && value !== DATE_PRESETS.LAST_STATEMENT) {
        // The tilde sorts after digits and hyphens, so a shortened date covers all that begins
        // with it. For 2024-03 the range ends at 2024-03~, and 2024-03-15 lies between the two.
        return [value, `${value}~`];
    }
    const now = new Date();
    // A month of -1 rolls over into December: asked for last month in January 2025, this gives
    // 2024-12. The day is fixed at 1, since a later one could spill over into the next month.
    const month = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - monthBack, 1)).toISOString().slice(0, 7);
    // The days are compared as text, so 31 serves as the end of shorter months too.
    return [`${month}-01`, `${month}-31`];
}

const DATE_KEYS = new Set(['date', 'submitted', 'approved', 'paid', 'exported', 'posted', 'withdrawn']);
const AMOUNT_KEYS = new Set(['amount', 'total', 'purchaseAmount']);
const TEXT_KEYS = new Set(['merchant', 'description', 'title', 'keyword']);
const EMPTY_VALUES: Record<string, readonly string[] | undefined> = {category: CATEGORY_EMPTY_VALUE.split(','), tag: [TAG_EMPTY_VALUE]};

/**
 * The two numbers tell where a value lies against the first and the last day of a range; an amount
 * passes the same number twice. For 2024-03-15 against 2024-03 they are 1 and -1: eq and gte are
 * met, gt is not, because the value would have to lie after the last day. An unknown operator is
 * never met.
 */
function compare(operator: string, order: [number, number]): boolean {
    const [toFirst, toLast] = order;
    return (
        (operator === 'eq' && toFirst >= 0 && toLast <= 0) ||
        (operator === 'gt' && toLast > 0) ||
        (operator === 'gte' && toFirst >= 0) ||
        (operator === 'lt' && toFirst < 0) ||
        (operator === 'lte' && toLast <= 0)
    );
}

const order = <Value extends string | number>(a: Value, b: Value) => (a < b ? -1 : Number(a > b));

function matchesValue(key: string, operator: string, actual: string, wanted: string): boolean {
    if (DATE_KEYS.has(key)) {
        if (wanted === DATE_PRESETS.NEVER) {
            return !actual;
        }
        const [first, last] = daysOf(wanted);
        // Without a day no comparison holds, not even lt, though an empty text would sort before
        // each date.
        return !!actual && compare(operator, [order(actual, first), order(actual, last)]);
    }
    if (AMOUNT_KEYS.has(key)) {
        // valuesOf gives amounts without their sign, so the wanted one loses its sign too: -1250
        // finds 1250.
        const difference = order(Number(actual), Math.abs(Number(wanted)));
        return compare(operator, [difference, difference]);
    }
    if (TEXT_KEYS.has(key)) {
        return actual.toLowerCase().includes(wanted.toLowerCase());
    }
    // An empty category or tag is also met by the words that stand for having none. Those must be
    // spelled exactly, while other values ignore case.
    return actual.toLowerCase() === wanted.toLowerCase() || (!actual && !!EMPTY_VALUES[key]?.includes(wanted));
}

/** Whether a result passes the tree of filters that a client has sent. */
export function matchesFilters(node: unknown, item: Item, call: Call): boolean {
    if (!isFields(node)) {
        // No filter at all lets everything pass, and so does a missing branch under an and.
        return true;
    }
    const {operator, left, right} = node;
    if (isFields(left)) {
        const isFirstMet = matchesFilters(left, item, call);
        // Here the node joins two others. Any operator but or is treated as and, and the right
        // side is looked at only if the left one hasn't settled it.
        return operator === 'or' ? isFirstMet || matchesFilters(right, item, call) : isFirstMet && matchesFilters(right, item, call);
    }
    const key = textOf(left);
    const wanted = [right].flat().map(textOf);
    const actual = valuesOf(key, item, call);
    if (operator === 'neq') {
        // Not equal means that none of the wanted values is met by any of the result's own. A
        // result without values passes, and several wanted values exclude each of them.
        return !wanted.some((value) => actual.some((own) => matchesValue(key, 'eq', own, value)));
    }
    const isMet = (value: string) => actual.some((own) => matchesValue(key, textOf(operator), own, value));
    // Every word must be found, but one of several values is enough.
    return key === 'keyword' ? wanted.every(isMet) : wanted.some(isMet);
}
