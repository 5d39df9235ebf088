/*
 * Turns a search result into the values that filters are compared with. VALUES holds a reader for
 * each filter name, which takes an Item and the Call and gives back a list; the comparing itself
 * is left to whoever reads that list. The readers look things up in the world at the time of the
 * call, and some also depend on the account that asks. Where a fact is missing, a list may hold
 * false, undefined or an empty text, so its reader has to expect gaps.
 */
import CONST from '@src/constants/CONST';
import type {FieldFilter} from '@src/constants/EXPENSE_FIELDS';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {
    attendeesOf,
    currencyOf,
    dayOf,
    expensesOf,
    isHeld,
    isUnfinished,
    levelsOf,
    merchantOf,
    nameOf,
    payersOf,
    plainTag,
    policyOf,
    presentCategory,
    presentTag,
    signOf,
    taxCodeOf,
    titleOf,
    turnOf,
    type Turn,
} from '../../books';
import {messageOf, plainText, sortedActions} from '../../chats/chats';
import type {Call} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';
import {mayRead} from '../../store/reading';
import type {World} from '../../store/World';
import {ownChatOf} from '../expenses/creating/tracked';
import {isArchived} from '../expenses/creating/filing';
import {newestEntryOf} from '../expenses/deciding/shared';
import {awaitsExport} from '../expenses/exporting/accounting';
import {paymentOf, spentOn, withdrawalsFor, type Item} from './items';

const CARD_LISTS = LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST;
const {NAME_DISTANCE, NAME_PER_DIEM_INTERNATIONAL} = CONST.CUSTOM_UNITS;
const {ACTION_FILTERS, BOOLEAN, HAS_VALUES, IS_VALUES, TRANSACTION_TYPE} = CONST.SEARCH;

type Reader = (item: Item, call: Call) => unknown[];

/**
 * The custom unit is asked before the card, so a distance expense that also has a cardID still
 * counts as distance. What has neither of the two units nor a card is cash.
 */
export function expenseTypeOf({comment, managedCard, cardID}: Transaction): string {
    const unit = comment?.customUnit?.name;
    if (unit === NAME_DISTANCE) {
        return TRANSACTION_TYPE.DISTANCE;
    }
    if (unit === NAME_PER_DIEM_INTERNATIONAL) {
        return TRANSACTION_TYPE.PER_DIEM;
    }
    return managedCard || cardID ? TRANSACTION_TYPE.CARD : TRANSACTION_TYPE.CASH;
}

export const descriptionOf = ({comment}: Transaction) => plainText(comment?.comment ?? '');

/** Only the title of a task is written like a message. */
export const plainTitleOf = (world: World, report: Report | undefined) =>
    report?.type === CONST.REPORT.TYPE.TASK ? plainText(report.reportName ?? '') : report && titleOf(world, report);

/** Banks write the day with or without hyphens, and some not at all. */
export function postedOf(expense: Transaction): string {
    const day = expense.status === CONST.TRANSACTION.STATUS.POSTED ? dayOf(expense) : '';
    // Eight digits in a row get their hyphens: 20240315 becomes 2024-03-15. A day that has them
    // already doesn't fit the pattern and passes unchanged. Because of ||, an empty posted text
    // falls back to the day too, which ?? would not do.
    return expense.posted?.replace(/^(\d{4})(\d\d)(\d\d)/, '$1-$2-$3') || day;
}

const exportOf = (world: World, report: Report | undefined) =>
    report && newestEntryOf(world, report.reportID, CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION);

/**
 * Whether anything of a report can take the step that it waits for. What belongs to a chat that is over can still be approved, while its
 * workspace is there.
 */
function canGoOn(world: World, {reportID, parentReportID = '', policyID}: Report, task: Turn['task']): boolean {
    const isOver = task === ACTION_FILTERS.APPROVE ? !policyOf(world, policyID) : isArchived(world, parentReportID);
    // A held expense is ruled out only for submitting. One ready expense is enough, so a report
    // with one finished and one unfinished expense can go on, while a report without expenses
    // can't.
    const isReady = (expense: Transaction) => !isUnfinished(expense) && !(task === ACTION_FILTERS.SUBMIT && isHeld(expense));
    return !isOver && expensesOf(world, reportID).some(isReady);
}

/** What the account that asks is expected to do with a report. */
function actionsOf(report: Report, call: Call): unknown[] {
    const {world} = call.service;
    const turn = turnOf(world, report);
    return [
        turn?.accountIDs.includes(call.accountID) && canGoOn(world, report, turn.task) && turn.task,
        awaitsExport(call, report) && ACTION_FILTERS.EXPORT,
    ];
}

/** A message has a file by itself, an expense by what was said about it. Its receipt does not count. */
function hasAttachment({message, report, expenses}: Item, {service: {world}, accountID}: Call): boolean {
    const isFile = (entry: unknown) => /data-tallivo-source|<img/.test(textOf(messageOf(entry).html));
    const hasFile = (reportID: unknown) => !!reportID && sortedActions(world, textOf(reportID)).some(isFile);
    if (message) {
        return isFile(message);
    }
    const own = new Set<unknown>(expenses.map(({transactionID}) => transactionID));
    const entries = sortedActions(world, report?.reportID ?? ownChatOf(world, accountID) ?? '');
    // An expense that is alone on its report is talked about there.
    const isWholeReport = world.index.transactionsOfReport.get(report?.reportID ?? '')?.size === own.size;
    // An entry about one of these expenses counts by the files in its thread, childReportID, and
    // not by its own html. Other entries count only if the item covers the whole report: with two
    // expenses on the report and one in the item, a picture in the report's chat is not counted
    // for it.
    return entries.some((entry) =>
        own.has(fieldsAt(entry.originalMessage).IOUTransactionID) ? hasFile(entry.childReportID) : isWholeReport && isFile(entry),
    );
}

const ofExpenses =
    (read: (expense: Transaction, call: Call) => unknown): Reader =>
    ({expenses}, call) =>
        expenses.flatMap((expense) => read(expense, call));
/**
 * A missing flag counts as no. For reimbursable it has to count as yes, so that reader passes the
 * comparison with false and not the flag itself.
 */
const yesOrNo = (isSo: boolean | undefined) => (isSo ? BOOLEAN.YES : BOOLEAN.NO);
const htmlOf = ({message}: Item) => textOf(messageOf(message).html);

/** What a message says. A task goes by its present name, and by the one known before to whoever can't read it any more. */
function textIn(item: Item, {service: {world}, accountID}: Call): string {
    const taskID = textOf(messageOf(item.message).taskReportID);
    if (!taskID) {
        return plainText(htmlOf(item));
    }
    // A task that doesn't exist and one that the account may not read both end as undefined here,
    // and the name kept on the message is used.
    const task = mayRead(world, accountID, taskID) ? world.report(taskID) : undefined;
    return task?.isDeletedParentAction ? '' : `task for ${plainText(textOf(task?.reportName ?? item.message?.childReportName))}`;
}

/**
 * Uses VALUES, which is defined further down. That works because it runs only when a search asks
 * for keywords; a call while the module loads would fail.
 */
function wordsOf(item: Item, call: Call): unknown[] {
    const {report, expenses, message, fromID, toID} = item;
    const {world} = call.service;
    if (message) {
        return [textIn(item, call)];
    }
    return [
        plainTitleOf(world, report),
        plainText(report?.description ?? ''),
        nameOf(world, fromID),
        nameOf(world, toID),
        ...expenses.flatMap((expense) => [merchantOf(expense), descriptionOf(expense)]),
        ...VALUES.category(item, call),
        ...VALUES.tag(item, call),
    ];
}

/** The values that a result has for each filter. */
export const VALUES: Record<string, Reader | undefined> & Record<FieldFilter, Reader> = {
    date: ({date}) => [date],
    // What is submitted from the start has no day of its own for it.
    submitted: ({report, date}) => [report?.stateNum ? (report.submitted ?? report.created ?? date) : ''],
    approved: ({report}) => [report?.approved],
    paid: ({report}, {service}) => [paymentOf(service.world, report)?.created],
    exported: ({report}, {service}) => [exportOf(service.world, report)?.created],
    posted: ofExpenses(postedOf),
    // Without withdrawals there is one empty time and not an empty list, so that a filter for a
    // missing day still has a value to look at.
    withdrawn: (item, {service}) => {
        const times = withdrawalsFor(service.world, item).map(({time}) => time);
        return times.length > 0 ? times : [''];
    },
    withdrawalID: (item, {service}) => withdrawalsFor(service.world, item).map(({id}) => id),
    withdrawalType: (item, {service}) => withdrawalsFor(service.world, item).map(({type}) => type),
    amount: ({expenses, report}) => expenses.map((expense) => `${spentOn(expense, report)} ${currencyOf(expense)}`),
    // The size comes from the purchase and the sign from spentOn. An originalAmount of -5000 in
    // EUR with 6000 from spentOn gives 5000 EUR.
    purchaseAmount: ({expenses, report}) =>
        expenses.map((expense) => {
            const {originalAmount, originalCurrency, amount, currency} = expense;
            // If originalAmount is missing or 0, the amount is taken, and the next line then takes
            // currency with it, even when originalCurrency is set.
            const size = Math.abs(originalAmount || amount);
            return `${spentOn(expense, report) < 0 ? -size : size} ${(originalAmount && originalCurrency) || currency}`;
        }),
    // The stored total is multiplied by signOf: -1 and a total of -4200 give 4200 USD. A missing
    // total counts as 0, but a result without a report has no total at all.
    total: ({report}) => (report ? [`${signOf(report) * (report.total ?? 0)} ${report.currency ?? CONST.CURRENCY.USD}`] : []),
    currency: ofExpenses(currencyOf),
    purchaseCurrency: ofExpenses(({originalCurrency, currency}) => originalCurrency || currency),
    expenseType: ofExpenses(expenseTypeOf),
    merchant: ofExpenses(merchantOf),
    description: ({expenses, report}) => [...expenses.map(descriptionOf), plainText(report?.description ?? '')],
    // What was approved keeps the names of its day, and is found by the present ones too.
    category: ({report, expenses}, {service: {world}}) =>
        expenses.flatMap(({category}) => [category, presentCategory(world, report?.policyID, category)]),
    // A level without a tag is no expense without one.
    tag: ({report, expenses}, {service: {world}}) =>
        expenses
            .flatMap(({tag = ''}) => [tag, presentTag(world, report?.policyID, tag)])
            .flatMap((tag) => [tag, ...levelsOf(tag).filter(Boolean)])
            .flatMap((name) => [name, plainTag(name)]),
    taxRate: ({report, expenses}, {service}) =>
        expenses.flatMap((expense) => [taxCodeOf(service.world, report?.policyID, expense), expense.taxRate]),
    cardID: ofExpenses(({cardID}) => cardID),
    // The key of a card's list, cut after the prefix, is the feed. A card that is in no list falls
    // back to the bank of the expense.
    feed: (item, call) =>
        item.expenses.map(({cardID, bank}) => call.service.world.index.listOfCard.get(`${cardID}`)?.slice(CARD_LISTS.length) ?? bank),
    // What people owe each other is not paid back by any company
    reimbursable: ({report, expenses}) =>
        report?.type === CONST.REPORT.TYPE.IOU ? [] : expenses.map(({reimbursable}) => yesOrNo(reimbursable !== false)),
    billable: ofExpenses(({billable}) => yesOrNo(billable)),
    attendee: ({report, expenses}, {service: {world}}) =>
        expenses
            .flatMap((expense) => attendeesOf(world, report, expense))
            .flatMap(({accountID, email = '', displayName}) => [accountID ?? world.index.accountOfLogin.get(email), email, displayName]),
    from: ({fromID}) => [fromID],
    // A message goes to all participants but its writer. Their ids are keys and therefore text,
    // while fromID is a number, hence the conversion.
    to: ({report, message, fromID, toID}) =>
        message ? Object.keys(report?.participants ?? {}).filter((id) => Number(id) !== fromID) : [toID],
    assignee: ({report}) => [report?.managerID],
    // Once there is a payment, whoever made it is the only payer. Before that, the payers come
    // from payersOf.
    payer: ({report}, {service: {world}}) => {
        const payment = paymentOf(world, report);
        return payment || !report ? [payment?.actorAccountID] : payersOf(world, report);
    },
    exporter: ({report}, {service}) => [exportOf(service.world, report)?.actorAccountID],
    reportID: ({report}) => [report?.reportID],
    in: ({report}) => [report?.reportID, report?.parentReportID],
    title: ({report}, {service}) => [plainTitleOf(service.world, report)],
    action: ({report}, call) => (report ? actionsOf(report, call) : []),
    // What a result lacks leaves a falsy gap in the list. The link test passes over anchors with
    // data-tallivo-source, since hasAttachment counts those as files.
    has: (item, call) => [
        item.expenses.some(({receipt, hasEReceipt}) => receipt?.source || hasEReceipt) && HAS_VALUES.RECEIPT,
        item.expenses.some(({category}) => category) && HAS_VALUES.CATEGORY,
        item.expenses.some(({tag}) => tag) && HAS_VALUES.TAG,
        /<a (?![^>]*data-tallivo-source)/.test(htmlOf(item)) && HAS_VALUES.LINK,
        hasAttachment(item, call) && HAS_VALUES.ATTACHMENT,
    ],
    is: ({report, message}) => [
        textOf(report?.lastReadTime) < textOf(message?.created ?? report?.lastVisibleActionCreated) ? IS_VALUES.UNREAD : IS_VALUES.READ,
        report?.isPinned && IS_VALUES.PINNED,
    ],
    // Everything goes into one text, so that several search words can be found in different fields
    // of the same result.
    keyword: (item, call) => [wordsOf(item, call).map(textOf).join(' ')],
};
