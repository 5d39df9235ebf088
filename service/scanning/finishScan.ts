import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import {
    amountOf,
    expenseOf,
    isPastFirstApprover,
    merchantOf,
    offeredCategory,
    ownExpenseOf,
    policyOf,
    reportOf,
    settleReport,
    signOf,
    taxAfterScan,
    workspaceOfUnfiled,
} from '../books';
import {refreshLastMessage} from '../chats/chats';
import {expenseWording, type Filer} from '../commands/expenses/creating/filing';
import {chatOfBill, holdersOf, keepBill} from '../commands/expenses/creating/bills';
import {completeBill} from '../commands/expenses/creating/splits';
import {entryOfExpense, ownChatOf} from '../commands/expenses/creating/tracked';
import {handBack} from '../commands/expenses/deciding/setAside';
import {textOf} from '../store/records';
import type {World} from '../store/World';
import type {Kinds} from './readKinds';
import type {Reading} from './readReceipt';

const {REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {RECEIPT_STATE, REPORT_ACTION_TYPE} = CONST.IOU;
const {STATUS_NUM, TYPE} = CONST.REPORT;

/** What the user has entered wins over what was read. A tax rate can be chosen before there is an amount. */
function withReading(
    world: World,
    expense: Transaction,
    reading: Reading | undefined,
    sign: number,
    policyID: string | undefined,
): Transaction {
    const receipt = {...expense.receipt, state: reading ? RECEIPT_STATE.SCAN_COMPLETE : RECEIPT_STATE.SCAN_FAILED};
    if (!reading) {
        return {...expense, receipt};
    }
    const hasMerchant = !!merchantOf(expense) && merchantOf(expense) !== CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT;
    const {amount, currency = expense.currency, created = expense.created, merchant = expense.merchant, kinds} = reading;
    const money = {amount: sign * amount, currency, created};
    return {
        ...expense,
        receipt: {...receipt, read: {amount, currency, created: reading.created}, ...(kinds?.goods.length && {goods: kinds.goods})},
        ...(!amountOf(expense) && {...money, ...taxAfterScan(world, policyID, expense, {...expense, ...money})}),
        ...(!hasMerchant && {merchant}),
    };
}

/** Gives an expense the category that its workspace has for such merchants, and the tax rate of that in place of the usual one. */
function withCategory(world: World, expense: Transaction, policyID: string | undefined, kinds: Kinds | undefined): Transaction {
    const category = offeredCategory(world, policyID, policyOf(world, policyID)?.mccGroup?.[kinds?.merchantGroup ?? '']?.category);
    if (expense.category || !category) {
        return expense;
    }
    const coded = {...expense, category};
    const tax = taxAfterScan(world, policyID, expense, coded);
    return {...coded, ...(tax.taxCode !== expense.taxCode && tax)};
}

function reword({service: {world}, change}: Filer, reportID: string | undefined, wording: ReturnType<typeof expenseWording>) {
    const entry = entryOfExpense(world, reportID, wording.originalMessage.IOUTransactionID);
    if (entry && reportID) {
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(entry.reportActionID)]: wording});
        refreshLastMessage(world, change, reportID);
    }
}

/** Whether somebody has approved or paid a report already, who has not seen what comes now. Where nobody approves, it only was closed. */
const isDecided = ({statusNum = 0}: Report) => statusNum >= STATUS_NUM.APPROVED;

/** Writes the outcome of a scan into its expense, wherever that lies, with all that follows from the amount. */
export function finishScan(filer: Filer, expense: Transaction, reading: Reading | undefined) {
    const {service, change, accountID} = filer;
    const key = `${TRANSACTION}${expense.transactionID}`;
    const report = reportOf(service.world, expense.reportID);
    if (
        report?.type === TYPE.EXPENSE &&
        reading?.amount &&
        !amountOf(expense) &&
        (isDecided(report) || isPastFirstApprover(service.world, report))
    ) {
        handBack(filer, report, expense);
        finishScan(filer, expenseOf(service.world, expense.transactionID) ?? expense, reading);
        return;
    }
    if (report) {
        // What was paid meanwhile gets no amount that nobody has seen.
        const known = !isDecided(report) || amountOf(expense) ? reading : undefined;
        const isCodable = report.type === TYPE.EXPENSE && !isDecided(report);
        const read = withReading(service.world, expense, known, signOf(report), report.policyID);
        const scanned = isCodable ? withCategory(service.world, read, report.policyID, reading?.kinds) : read;
        change.set(key, scanned);
        reword(filer, report.reportID, expenseWording(REPORT_ACTION_TYPE.CREATE, scanned, signOf(report) * amountOf(scanned) || 0));
        settleReport(filer, report.reportID);
        return;
    }
    const billChat = chatOfBill(service.world, accountID, expense.transactionID);
    const policyID = billChat ? billChat.policyID : workspaceOfUnfiled(service.world, expense.transactionID);
    const scanned = withCategory(service.world, withReading(service.world, expense, reading, 1, policyID), policyID, reading?.kinds);
    if (!billChat) {
        change.setOwn(accountID, key, scanned);
        reword(filer, ownChatOf(service.world, accountID), expenseWording(REPORT_ACTION_TYPE.TRACK, scanned));
        return;
    }
    // In older folders the copy of a payer who has left the chat still waits, though the bill has been shared
    const shared = holdersOf(service.world, billChat, expense)
        .map((holderID) => ownExpenseOf(service.world, holderID, expense.transactionID))
        .find((copy) => !expense.amount && copy?.amount);
    if (shared || scanned.amount === expense.amount) {
        keepBill(filer, billChat, shared ?? scanned);
    } else {
        completeBill(filer, billChat, scanned);
    }
}

/** Keeps what a receipt lists, and leaves alone what was typed beside it. */
export function noteGoods(filer: Filer, {transactionID, reportID}: Transaction, reading: Reading | undefined) {
    filer.change.merge(`${TRANSACTION}${transactionID}`, {receipt: {goods: reading?.kinds?.goods ?? []}});
    settleReport(filer, reportID);
}
