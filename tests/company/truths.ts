/*
 * Compares what the service has stored with rules that must hold after anything people do.
 * `findFalseBooks` first gathers reports, expenses and the entries of the reports, then works out
 * a list of complaints for each rule and joins them, so an empty result means that no rule is
 * broken. It only reads. When accounts were closed has to be handed in as `closings`, which the
 * rule about payments to people who have left depends on.
 */
import {sortBy, sum, sumBy} from 'es-toolkit';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {RunningService} from '../../service';
import {canBePaid} from '../../service/commands/payments/balance';
import {fieldsAt} from '../../service/store/records';
import type {Member} from './openMember';

/**
 * Carries its report along, so that the entries of all reports can stand in one list and still be
 * told apart.
 */
interface Entry {
    report: Report;
    created?: string;
    actionName?: string;
    actorAccountID?: number;
    originalMessage: Record<string, unknown>;
}

/**
 * Takes undefined too, because `countPayments` asks about the move before the first.
 */
const isQueued = (entry?: Entry) => entry?.actionName === 'REIMBURSEMENTQUEUED';

/** How many payments of a report nobody has taken back, from its entries in order. One that had to wait for an account is told twice. */
function countPayments(entries: readonly Entry[]): number {
    const isTakenBack = ({actionName}: Entry) => actionName === 'REIMBURSEMENTDEQUEUED';
    const moves = entries.filter((entry) => isQueued(entry) || isTakenBack(entry) || entry.originalMessage.type === 'pay');
    // Queued counts 1 and a payment right after it 0, so the two make one; taking back counts -1.
    // Queued, taken back, then paid gives 1 - 1 + 1 = 1.
    return sum(moves.map((move, place) => (isTakenBack(move) ? -1 : Number(!isQueued(moves[place - 1])))));
}

/** What of an expense counts towards its report. */
function worthOn(report: Report, {amount, modifiedAmount, currency, modifiedCurrency, convertedAmount}: Transaction): number {
    // A changed amount or currency wins over the first one unless it is empty or 0. Without a
    // converted amount the result is NaN, which equals no total, so `miscounted` lists the report.
    return (modifiedCurrency || currency) === report.currency ? Number(modifiedAmount || amount) : (convertedAmount ?? Number.NaN);
}

/** What must hold in the service's books, whatever people do: here stands what does not. */
export function findFalseBooks(
    {world, service: {accounts}}: RunningService,
    members: readonly Member[],
    closings: ReadonlyMap<number, string>,
): string[] {
    const read = <Item>(family: string) => world.vault.entries('shared', family).flatMap(([, record]) => (record ? [record as Item] : []));
    const reports = read<Report>('report_').filter(({type}) => type === 'expense' || type === 'invoice' || type === 'iou');
    const expenses = read<Transaction>('transactions_');
    const entriesOf = (report: Report) =>
        Object.values(world.shared(`reportActions_${report.reportID}`)).map((entry): Entry => ({
            ...fieldsAt(entry),
            report,
            originalMessage: fieldsAt(fieldsAt(entry).originalMessage),
        }));
    const entries = reports.flatMap(entriesOf);

    const misplaced = expenses.flatMap(({transactionID, reportID}) => {
        const places = entries
            .filter(({originalMessage}) => originalMessage.IOUTransactionID === transactionID)
            .map(({report}) => report.reportID);
        // Exactly one entry has to name the expense, on the report that the expense itself names:
        // entries on 7 and 9 give '7,9', two on 7 give '7,7' and none gives '', all of which
        // differ from '7'.
        return places.join() === reportID ? [] : [`expense ${transactionID} of report ${reportID} has entries on [${places.join()}]`];
    });
    const doubled = members.flatMap(({accountID, login}) =>
        world.vault
            .entries(`${accountID}`, 'transactions_')
            .filter(([key, own]) => fieldsAt(own).reportID === '0' && world.shared(key).transactionID)
            .map(([key]) => `${key} is on a report and also among those that ${login} only tracks`),
    );
    const miscounted = reports.flatMap((report) => {
        const sum = sumBy(
            expenses.filter(({reportID}) => reportID === report.reportID),
            (expense) => worthOn(report, expense),
        );
        return sum === (report.total ?? 0) ? [] : [`report ${report.reportID} says ${report.total}, but its expenses come to ${sum}`];
    });
    const mispaid = reports.flatMap((report) => {
        // `countPayments` looks at neighbours, so the entries have to be in the order of time.
        const own = sortBy(
            entries.filter((entry) => entry.report === report),
            ['created'],
        );
        const paid = own.filter(({originalMessage}) => originalMessage.type === 'pay');
        const times = countPayments(own);
        const isPaid = report.statusNum === 4;
        // Signs differ by type: an expense report with a total of -5000, of which -1000 is not
        // reimbursable, owes -1 * (-5000 + 1000) = 4000, while an 'iou' keeps its sign.
        const owed = (report.type === 'iou' ? 1 : -1) * ((report.total ?? 0) - (report.nonReimbursableTotal ?? 0));
        const isOther = isPaid && paid.at(-1)?.originalMessage.amount !== owed;
        // A report that is paid or waits for an account must count one payment, any other none.
        // The amount is checked only on a paid report, and only for the last payment.
        return times === Number(isPaid || !!report.isWaitingOnBankAccount) && !isOther
            ? []
            : [
                  `report ${report.reportID}, ${isPaid ? '' : 'not '}paid, was paid ${times} times, last ${String(paid.at(-1)?.originalMessage.amount)} of ${owed}`,
              ];
    });
    // For somebody who never closed their account the limit is `created` itself, and nothing is
    // later than itself. Times are compared as text, so both have to be in the same format, with
    // the largest unit first.
    const lost = entries
        .filter((entry) => (entry.originalMessage.type === 'pay' || isQueued(entry)) && entry.originalMessage.paymentType !== 'Elsewhere')
        .filter(({report, created = ''}) => report.type !== 'invoice' && created > (closings.get(report.ownerAccountID ?? 0) ?? created))
        .map(({report}) => `report ${report.reportID} was paid to somebody who had closed their account`);
    const overseen = members.flatMap(({accountID, login}) =>
        reports
            .filter(({type}) => type === 'expense')
            .filter(({reportID, ownerAccountID, managerID, policyID, parentReportID}) => {
                const {approver, employeeList} = world.shared(`policy_${policyID}`);
                const employees = Object.values(fieldsAt(employeeList)).map((employee) => fieldsAt(employee));
                // Anybody to whom some employee submits or forwards counts as an approver for the
                // whole workspace, whoever owns the report.
                const approvers = [approver, ...employees.flatMap(({submitsTo, forwardsTo}) => [submitsTo, forwardsTo])];
                const isAdmin = fieldsAt(employeeList, login).role === 'admin';
                // Who has to approve one report of a chat reads there what else its owner spends
                const isAwaited = reports.some(
                    (other) => other.parentReportID === parentReportID && other.statusNum === 1 && other.managerID === accountID,
                );
                const hasPart = [ownerAccountID, managerID].includes(accountID) || isAdmin || isAwaited || approvers.includes(login);
                // What was spent in a workspace that is gone stays with those who looked after it
                return !hasPart && !!employeeList && world.canSee(accountID, `report_${reportID}`);
            })
            .filter((report) => !entries.some((entry) => entry.report === report && entry.actorAccountID === accountID))
            .map(({reportID}) => `${login} has no part in report ${reportID}, but sees it`),
    );
    const accountsOf = (accountID: number) => Object.values(fieldsAt(world.view(accountID, 'bankAccountList'))).map((one) => fieldsAt(one));
    // The account may be in the list of anyone present: it need not belong to the reimburser or to
    // an admin.
    const unfunded = read<Policy>('policy_')
        .filter(({achAccount}) => achAccount?.bankAccountID)
        .filter(
            ({achAccount}) =>
                !accounts
                    .present()
                    .flatMap(accountsOf)
                    .some(({methodID}) => methodID === achAccount?.bankAccountID),
        )
        .map(({id}) => `workspace ${id} pays from an account that nobody has`);
    const unusable = read<Policy>('policy_')
        .filter(({achAccount}) => achAccount?.reimburser && !achAccount.bankAccountID)
        .map(({id}) => `workspace ${id} lets only one admin pay, but from no account`);
    const delayed = reports
        .filter(({isWaitingOnBankAccount, ownerAccountID = 0}) => isWaitingOnBankAccount && canBePaid(world, ownerAccountID))
        .map(({reportID}) => `report ${reportID} waits for an account that is there`);
    return [...misplaced, ...doubled, ...miscounted, ...mispaid, ...lost, ...overseen, ...unfunded, ...unusable, ...delayed];
}
