import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {actFor} from '../actFor';
import {expenseOf, expensesOf, hasUnreadGoods, isUndecided, ownExpenseOf, reportOf} from '../books';
import {chatOfBill} from '../commands/expenses/creating/bills';
import {advance, isPutOff} from '../commands/expenses/deciding/advance';
import {fieldsAt} from '../store/records';
import {hasRoomFor} from '../store/Vault';
import type {Service} from '../Service';
import {finishScan, noteGoods} from './finishScan';
import {readReceipt, type Reading} from './readReceipt';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Reads each receipt that waits for it, a moment after it has arrived or the service has started. Gives a function that ends this. */
export function startScanner(service: Service, delay: number): () => void {
    const {world, files} = service;
    const timers = new Map<string, NodeJS.Timeout>();
    let lastScan: Promise<unknown> = Promise.resolve();
    let isStopped = false;

    /** Beside a typed amount a receipt is read only for what it lists, as long as somebody may have to look at that. */
    function awaitsGoods(expense: Transaction) {
        const report = reportOf(world, expense.reportID);
        return hasUnreadGoods(expense) && report?.type === CONST.REPORT.TYPE.EXPENSE && isUndecided(report);
    }

    /** A split bill is read once, for whoever paid it. */
    function waitingExpense(accountID: number, transactionID: string) {
        const expense = expenseOf(world, transactionID) ?? ownExpenseOf(world, accountID, transactionID);
        const isOfAnother = expense?.reportID === CONST.REPORT.SPLIT_REPORT_ID && !chatOfBill(world, accountID, transactionID);
        const isWaiting = expense?.receipt?.state === CONST.IOU.RECEIPT_STATE.SCAN_READY || (!!expense && awaitsGoods(expense));
        return isWaiting && !isOfAnother ? expense : undefined;
    }

    /** What a report comes to may be known only now, and so whether its workspace approves, pays or exports it by itself. */
    function finish(accountID: number, expense: Transaction, reading: Reading | undefined) {
        const isTyped = hasUnreadGoods(expense);
        world.change((change) => (isTyped ? noteGoods : finishScan)({service, change, accountID}, expense, reading));
        const report = reportOf(world, expense.reportID);
        // Another receipt on a report that waits for its approver already changes nothing about that
        if (report?.ownerAccountID && (!isTyped || isPutOff(world, report.reportID))) {
            actFor(service, report.ownerAccountID, (call) => advance(call, report.reportID));
        }
    }

    async function scan(accountID: number, transactionID: string) {
        const {receipt, currency} = waitingExpense(accountID, transactionID) ?? {};
        const {source = '', filename = ''} = receipt ?? {};
        const reading = await readReceipt(filename, files.read(source.split('/')[2] ?? ''), currency);
        timers.delete(transactionID);
        // The expense may have been edited, moved or given another receipt while this one was read.
        const expense = isStopped ? undefined : waitingExpense(accountID, transactionID);
        if (expense?.receipt?.source !== undefined && expense.receipt.source !== source) {
            notice(accountID, `${TRANSACTION}${transactionID}`);
        } else if (expense && !hasRoomFor(() => finish(accountID, expense, reading))) {
            notice(accountID, `${TRANSACTION}${transactionID}`);
        }
    }

    function notice(accountID: number, key: string) {
        const transactionID = key.slice(TRANSACTION.length);
        if (key.startsWith(TRANSACTION) && !timers.has(transactionID) && waitingExpense(accountID, transactionID)) {
            // One after the other: all the files that wait at a start would not fit into memory
            const run = () => {
                lastScan = lastScan
                    .then(() => scan(accountID, transactionID))
                    .catch((error: unknown) => service.say(`A scan has failed: ${String(error)}`));
            };
            timers.set(transactionID, setTimeout(run, delay));
        }
    }

    world.onUpdate((accountID, {data}) =>
        data.forEach(({key}) => {
            notice(accountID, key);
            // One that is taken back is open to all that was left out while it was approved
            if (key.startsWith(REPORT)) {
                expensesOf(world, key.slice(REPORT.length)).forEach(({transactionID}) =>
                    notice(accountID, `${TRANSACTION}${transactionID}`),
                );
            }
        }),
    );
    for (const scope of ['shared', ...Object.keys(fieldsAt(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)))] as Array<
        'shared' | `${number}`
    >) {
        world.vault.entries(scope, TRANSACTION).forEach(([key]) => notice(Number(scope) || 0, key));
    }
    return () => {
        isStopped = true;
        timers.forEach((timer) => clearTimeout(timer));
    };
}
