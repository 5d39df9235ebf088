import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {sortedActions} from '../chats/chats';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';
import {awaitsEndOfTrip, dayOf, expensesOf, isUnfinished, loginOf, policyOf, reportOf, signOf, levelsOf} from './records';

const {APPROVAL_MODE, REIMBURSEMENT_CHOICES, ROLE} = CONST.POLICY;
const {TYPE, STATUS_NUM} = CONST.REPORT;

const accountsOf = (world: World, logins: Array<string | undefined>) =>
    logins.flatMap((login) => world.index.accountOfLogin.get(login ?? '') ?? []);

export function adminsOf(world: World, policyID: string | undefined): number[] {
    const members = Object.entries(policyOf(world, policyID)?.employeeList ?? {});
    return accountsOf(
        world,
        members.flatMap(([login, {role}]) => (role === ROLE.ADMIN ? [login] : [])),
    );
}

/** Whether submitting closes a report of the workspace, since nobody approves there. */
export const closesOnSubmit = (world: World, policyID: string | undefined) =>
    policyOf(world, policyID)?.approvalMode === APPROVAL_MODE.OPTIONAL;

/** Who approves a report, in order: those whom its categories and tags name, then the submitter's approver and whom each forwards to. */
export function approvalChain(world: World, report: Report): number[] {
    const policy = policyOf(world, report.policyID);
    if (!policy || closesOnSubmit(world, report.policyID)) {
        return [];
    }
    const submitter = loginOf(world, report.ownerAccountID);
    const expenses = expensesOf(world, report.reportID).sort((one, other) => dayOf(one).localeCompare(dayOf(other)));
    const rules = policy.rules?.approvalRules ?? [];
    const approverOf = (field: string) => (value: string | undefined) =>
        rules.find(({applyWhen}) => applyWhen.some((when) => when.field === field && when.value === value))?.approver;
    const named = [
        ...expenses.map(({category}) => category).map(approverOf('category')),
        ...expenses.flatMap(({tag = ''}) => levelsOf(tag)).map(approverOf('tag')),
    ];
    const isAdvanced = policy.approvalMode !== APPROVAL_MODE.BASIC;
    const line: string[] = [];
    let next = (isAdvanced && policy.employeeList?.[submitter]?.submitsTo) || policy.approver || policy.owner;
    while (next && !line.includes(next)) {
        line.push(next);
        const {forwardsTo = '', overLimitForwardsTo, approvalLimit} = policy.employeeList?.[next] ?? {};
        const isOverLimit = typeof approvalLimit === 'number' && Math.abs(report.total ?? 0) > approvalLimit;
        next = isAdvanced && policy.type === CONST.POLICY.TYPE.CORPORATE ? (isOverLimit && overLimitForwardsTo) || forwardsTo : '';
    }
    const chain = [...new Set([...named.filter((login) => login && login !== submitter), ...line])];
    return accountsOf(world, policy.preventSelfApproval && chain.at(-1) === submitter ? chain.slice(0, -1) : chain);
}

/** Who approves in somebody's place: their vacation delegate, if that is a member of the workspace other than the submitter. */
export function standInFor(world: World, report: Report, approverID: number): number {
    const delegate = textOf(fieldsAt(world.vault.read(`${approverID}`, LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE)).delegate);
    const [delegateID] = policyOf(world, report.policyID)?.employeeList?.[delegate] ? accountsOf(world, [delegate]) : [];
    return delegateID && delegateID !== report.ownerAccountID ? delegateID : approverID;
}

/** The chain as it is today, with stand-ins for those who are away. */
export const presentApprovers = (world: World, report: Report): number[] => [
    ...new Set(approvalChain(world, report).map((approverID) => standInFor(world, report, approverID))),
];

/** Whether a submitted report has left its first approver, and whoever got it in their place. */
export function isPastFirstApprover(world: World, report: Report): boolean {
    const {reportID, statusNum, managerID = 0} = report;
    const [first] = approvalChain(world, report);
    const submission = sortedActions(world, reportID).find(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.SUBMITTED);
    const isWithFirst = managerID === first || fieldsAt(submission, 'originalMessage').to === loginOf(world, managerID);
    return statusNum !== STATUS_NUM.OPEN && !!first && !isWithFirst;
}

/** Whom a report goes to when it is submitted; nobody where submitting closes it, or only its submitter could approve and may not. */
export const firstApprover = (world: World, report: Report): number | undefined => presentApprovers(world, report)[0];

/** Whom a workspace names as approver of whoever has no other, and who looks after its reports while nobody approves them. */
export function defaultApprover(world: World, policyID: string | undefined): number | undefined {
    const policy = policyOf(world, policyID);
    return accountsOf(world, [policy?.approver || policy?.owner])[0];
}

/** Who may pay a report, whatever its state. Where a workspace pays nothing back, its admins may still mark one as paid elsewhere. */
export function payersOf(world: World, report: Report): number[] {
    if (report.type === TYPE.INVOICE) {
        const receiver = reportOf(world, report.parentReportID)?.invoiceReceiver;
        return receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL
            ? [receiver.accountID]
            : adminsOf(world, receiver?.policyID);
    }
    if (report.type !== TYPE.EXPENSE) {
        return report.managerID ? [report.managerID] : [];
    }
    const policy = policyOf(world, report.policyID);
    const reimburser = policy?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES && policy.achAccount?.reimburser;
    return reimburser ? accountsOf(world, [reimburser]) : adminsOf(world, report.policyID);
}

/** What the submitter gets back, as people see it. */
export const owedOn = (report: Report) => signOf(report) * ((report.total ?? 0) - (report.nonReimbursableTotal ?? 0));

export interface Turn {
    task: 'add' | 'submit' | 'approve' | 'pay' | 'addBankAccount';
    accountIDs: number[];
}

/** What a report waits for, and for whom; nothing once it is done. */
export function turnOf(world: World, report: Report): Turn | undefined {
    const owner = [report.ownerAccountID ?? 0];
    if (report.isWaitingOnBankAccount) {
        return {task: 'addBankAccount', accountIDs: owner};
    }
    if (report.statusNum === STATUS_NUM.REIMBURSED) {
        return undefined;
    }
    const onceDue = (accountIDs: number[]) => (awaitsEndOfTrip(world, report.reportID) ? [] : accountIDs);
    if (report.type === TYPE.EXPENSE) {
        if (report.statusNum === STATUS_NUM.OPEN) {
            return {task: expensesOf(world, report.reportID).every(isUnfinished) ? 'add' : 'submit', accountIDs: owner};
        }
        if (report.statusNum === STATUS_NUM.SUBMITTED && !closesOnSubmit(world, report.policyID)) {
            return {task: 'approve', accountIDs: onceDue([report.managerID ?? 0])};
        }
        if (policyOf(world, report.policyID)?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO) {
            return undefined;
        }
    }
    return owedOn(report) > 0 ? {task: 'pay', accountIDs: onceDue(payersOf(world, report))} : undefined;
}
