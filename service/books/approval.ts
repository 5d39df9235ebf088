import {sumBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';
import {sortedActions} from '../chats/chats';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';
import {convert} from './money';
import {
    amountOf,
    awaitsEndOfTrip,
    currencyOf,
    dayOf,
    expensesOf,
    isCardCharge,
    isUnfinished,
    loginOf,
    policyOf,
    reportOf,
    signOf,
    levelsOf,
    type Books,
} from './records';

const {APPROVAL_MODE, REIMBURSEMENT_CHOICES, ROLE} = CONST.POLICY;
const {ACTIONS, TYPE, STATUS_NUM} = CONST.REPORT;
const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

const accountsOf = (world: World, logins: Array<string | undefined>) =>
    logins.flatMap((login) => world.index.accountOfLogin.get(login ?? '') ?? []);

function membersHaving(world: World, policyID: string | undefined, ...roles: Array<PolicyRole | undefined>): number[] {
    const members = Object.entries(policyOf(world, policyID)?.employeeList ?? {});
    return accountsOf(
        world,
        members.flatMap(([login, {role}]) => (roles.includes(role) ? [login] : [])),
    );
}

export const adminsOf = (world: World, policyID: string | undefined) => membersHaving(world, policyID, ROLE.ADMIN);

/** Who sees what every member spends. */
export const overseersOf = (world: World, policyID: string | undefined) => membersHaving(world, policyID, ROLE.ADMIN, ROLE.AUDITOR);

/** Whether submitting closes a report of the workspace, since nobody approves there. */
export const closesOnSubmit = (world: World, policyID: string | undefined) =>
    policyOf(world, policyID)?.approvalMode === APPROVAL_MODE.OPTIONAL;

/** What the submitter gets back, as people see it. */
export const owedOn = (report: Report) => signOf(report) * ((report.total ?? 0) - (report.nonReimbursableTotal ?? 0));

/**
 * What counts against the limits of a workspace, in its currency. A credit lessens the total of a report, but nothing of what is owed or
 * was spent, unless a card tells of it.
 */
export function weightOf(world: World, report: Report): number {
    const currency = policyOf(world, report.policyID)?.outputCurrency ?? report.currency ?? CONST.CURRENCY.USD;
    const spent = sumBy(expensesOf(world, report.reportID), (expense) => {
        const amount = signOf(report) * convert(amountOf(expense), currencyOf(expense), currency);
        return isCardCharge(expense) ? amount : Math.max(amount, 0);
    });
    return Math.max(convert(Math.max(Math.abs(report.total ?? 0), Math.abs(owedOn(report))), report.currency ?? currency, currency), spent);
}

const forwards = ({type, approvalMode}: Omit<Policy, 'role'>) =>
    type === CONST.POLICY.TYPE.CORPORATE && approvalMode !== APPROVAL_MODE.BASIC;

const firstInLine = ({approvalMode, approver, owner, employeeList}: Omit<Policy, 'role'>, submitter: string) =>
    (approvalMode !== APPROVAL_MODE.BASIC && employeeList?.[submitter]?.submitsTo) || approver || owner;

/** Everybody whom the reports of a member may reach by the workflows, whatever they come to. */
export function workflowOf(world: World, policyID: string | undefined, submitterID: number | undefined): number[] {
    const policy = policyOf(world, policyID);
    if (!policy || closesOnSubmit(world, policyID)) {
        return [];
    }
    const reached = new Set([firstInLine(policy, loginOf(world, submitterID))]);
    for (const login of forwards(policy) ? reached : []) {
        const {forwardsTo, overLimitForwardsTo} = policy.employeeList?.[login] ?? {};
        [forwardsTo, overLimitForwardsTo].forEach((next) => next && reached.add(next));
    }
    return accountsOf(world, [...reached]);
}

/**
 * Who approves a report, in order: those whom its categories and tags name while these are on, then the submitter's approver and whom each
 * forwards to. A submitter who may not approve their own report is passed over.
 */
export function approvalChain(world: World, report: Report): number[] {
    const policy = policyOf(world, report.policyID);
    if (!policy || closesOnSubmit(world, report.policyID)) {
        return [];
    }
    const submitter = loginOf(world, report.ownerAccountID);
    const expenses = expensesOf(world, report.reportID).sort((one, other) => dayOf(one).localeCompare(dayOf(other)));
    const rules = (policy.areRulesEnabled !== false && policy.rules?.approvalRules) || [];
    const approverOf = (field: string) => (value: string | undefined) =>
        rules.find(({applyWhen}) => applyWhen.some((when) => when.field === field && when.value === value))?.approver;
    const named = [
        ...(policy.areCategoriesEnabled === false ? [] : expenses.map(({category}) => category).map(approverOf('category'))),
        ...(policy.areTagsEnabled === false ? [] : expenses.flatMap(({tag = ''}) => levelsOf(tag)).map(approverOf('tag'))),
    ];
    const line: string[] = [];
    let next = firstInLine(policy, submitter);
    while (next && !line.includes(next)) {
        line.push(next);
        const {forwardsTo = '', overLimitForwardsTo, approvalLimit} = policy.employeeList?.[next] ?? {};
        const isOverLimit = typeof approvalLimit === 'number' && weightOf(world, report) > approvalLimit;
        next = forwards(policy) ? (isOverLimit && overLimitForwardsTo) || forwardsTo : '';
    }
    const chain = [...new Set([...named.filter((login) => login && login !== submitter), ...line])];
    return accountsOf(
        world,
        chain.filter((login) => login !== submitter || !policy.preventSelfApproval),
    );
}

export const mayApprove = (world: World, report: Report, accountID: number) =>
    accountID !== report.ownerAccountID || !policyOf(world, report.policyID)?.preventSelfApproval;

/**
 * Who approves in somebody's place: their vacation delegate, if that is a member of the workspace other than the submitter. A delegate may
 * be away too.
 */
function standInFor(world: World, report: Report, approverID: number, passed: number[] = [approverID]): number {
    const delegate = textOf(fieldsAt(world.vault.read(`${approverID}`, LODEXKEYS.NVP_PRIVATE_VACATION_DELEGATE)).delegate);
    const [delegateID] = policyOf(world, report.policyID)?.employeeList?.[delegate] ? accountsOf(world, [delegate]) : [];
    return delegateID && delegateID !== report.ownerAccountID && !passed.includes(delegateID)
        ? standInFor(world, report, delegateID, [...passed, delegateID])
        : approverID;
}

/** The chain as it is today, with stand-ins for those who are away. */
export const presentApprovers = (world: World, report: Report): number[] => [
    ...new Set(approvalChain(world, report).map((approverID) => standInFor(world, report, approverID))),
];

/** What has happened to a report since it was submitted or came into its workspace, newest first. */
function newsOf(world: World, reportID: string) {
    const {SUBMITTED, CHANGE_POLICY, MOVED} = ACTIONS.TYPE;
    const newestFirst = sortedActions(world, reportID);
    const start = newestFirst.findIndex(({actionName}) => [SUBMITTED, CHANGE_POLICY, MOVED].some((name) => name === actionName));
    return start < 0 ? newestFirst : newestFirst.slice(0, start);
}

/** Who has approved a report, or the one that it was a part of, and handed it on by then. Whoever was away counts with their stand-in. */
function passedOnBy(world: World, reportID: string): number[] {
    return newsOf(world, reportID).flatMap(({actionName, actorAccountID, originalMessage}) => {
        const {insteadOf = [], passedOnBy: before = []} = fieldsAt(originalMessage);
        const approvers = actionName === ACTIONS.TYPE.FORWARDED ? [actorAccountID, insteadOf] : [before];
        return approvers.flat().map(Number);
    });
}

/**
 * Whose turn somebody takes besides their own: those who are away, and have not approved the report before. Whoever was away when it came to
 * them is not asked again once back.
 */
export function awayBehind(world: World, report: Report, presentID: number): number[] {
    const done = passedOnBy(world, report.reportID);
    const waiting = approvalChain(world, report).filter((approverID) => !done.includes(approverID));
    const [handedOnBy] = report.managerID === presentID && report.insteadOf?.includes(waiting[0] ?? 0) ? waiting : [];
    return waiting.filter(
        (approverID) => approverID !== presentID && (approverID === handedOnBy || standInFor(world, report, approverID) === presentID),
    );
}

/** Who has taken a report over, or the one that it was a part of, since it was submitted. */
export function takerOf(world: World, reportID: string): number | undefined {
    const {CREATED, SUBMITTED, TAKE_CONTROL} = ACTIONS.TYPE;
    const newest = sortedActions(world, reportID).find(({actionName}) =>
        [CREATED, SUBMITTED, TAKE_CONTROL].some((name) => name === actionName),
    );
    const takerID = newest?.actionName === TAKE_CONTROL ? newest.actorAccountID : fieldsAt(newest, 'originalMessage').takenOverBy;
    return Number(takerID) || undefined;
}

/**
 * Whoever approved the whole, or took it over, has done so with a part of it too, which goes on as a report of its own. Its first entry tells
 * clients so.
 */
export function inheritApprovals({service: {world}, change}: Books, fromReportID: string, toReportID: string) {
    const firstID = textOf(sortedActions(world, toReportID).at(-1)?.reportActionID);
    const originalMessage = {passedOnBy: passedOnBy(world, fromReportID), takenOverBy: takerOf(world, fromReportID) ?? null};
    change.merge(`${REPORT_ACTIONS}${toReportID}`, {[firstID]: {originalMessage}});
}

/** The first in the chain who has not approved a report yet, or who stands in for them; nobody once all have. */
export function nextApprover(world: World, report: Report, presentID?: number): number | undefined {
    const behind = presentID ? awayBehind(world, report, presentID) : [];
    const done = new Set([...passedOnBy(world, report.reportID), ...behind, presentID]);
    return approvalChain(world, report)
        .filter((approverID) => !done.has(approverID))
        .map((approverID) => standInFor(world, report, approverID))
        .find((approverID) => !done.has(approverID));
}

/**
 * Whether a submitted report has left its first approver, since they passed it on or an admin gave it to somebody else, who has not
 * given it back. Who comes first today says little: another category may have put somebody before or behind the one who has it.
 */
export function isPastFirstApprover(world: World, report: Report): boolean {
    const {reportID, statusNum, managerID = 0} = report;
    const {SUBMITTED, TAKE_CONTROL, REROUTE} = ACTIONS.TYPE;
    const [first] = approvalChain(world, report);
    const submission = sortedActions(world, reportID).find(({actionName}) => actionName === SUBMITTED);
    const isBack = fieldsAt(submission, 'originalMessage').to === loginOf(world, managerID);
    const isGivenAway =
        managerID !== first &&
        !isBack &&
        newsOf(world, reportID).some(({actionName}) => actionName === TAKE_CONTROL || actionName === REROUTE);
    return statusNum !== STATUS_NUM.OPEN && !!first && (isGivenAway || passedOnBy(world, reportID).length > 0);
}

/** Whom a report goes to when it is submitted; nobody where submitting closes it, or only its submitter could approve and may not. */
export const firstApprover = (world: World, report: Report): number | undefined => presentApprovers(world, report)[0];

/** Whom a workspace names as approver of whoever has no other, and who looks after its reports while nobody approves them. */
export function defaultApprover(world: World, policyID: string | undefined): number | undefined {
    const policy = policyOf(world, policyID);
    return accountsOf(world, [policy?.approver || policy?.owner])[0];
}

/** Who decides over the account of a workspace. */
export function payersOfWorkspace(world: World, policyID: string | undefined): number[] {
    const policy = policyOf(world, policyID);
    const reimburser = policy?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES && policy.achAccount?.reimburser;
    return reimburser ? accountsOf(world, [reimburser]) : adminsOf(world, policyID);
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
    return payersOfWorkspace(world, report.policyID);
}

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
        const expenses = expensesOf(world, report.reportID);
        if (report.statusNum === STATUS_NUM.OPEN) {
            return {task: expenses.every(isUnfinished) ? 'add' : 'submit', accountIDs: owner};
        }
        // Its owner has taken everything off it since, or it was submitted as it began, before its first expense
        if (report.statusNum === STATUS_NUM.SUBMITTED && expenses.length === 0) {
            return {task: 'add', accountIDs: owner};
        }
        if (report.statusNum === STATUS_NUM.SUBMITTED && !closesOnSubmit(world, report.policyID)) {
            const approverID = report.managerID ?? 0;
            return {task: 'approve', accountIDs: onceDue(mayApprove(world, report, approverID) ? [approverID] : [])};
        }
        if (policyOf(world, report.policyID)?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO) {
            return undefined;
        }
    }
    return owedOn(report) > 0 ? {task: 'pay', accountIDs: onceDue(payersOf(world, report))} : undefined;
}
