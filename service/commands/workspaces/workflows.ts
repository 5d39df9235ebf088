/*
 * Carries out the commands that set when a workspace's reports are submitted, whom they go to for
 * approval and which account and person pay them. Handlers check what was sent, merge the change
 * into the policy and log what is new. Approval routes live in the employee list as submitsTo and
 * forwardsTo; the commands for approval workflows all end in setRoutes, which also derives the
 * approval mode from them. The `policy` that a handler takes out at its start serves as the state
 * before the change, while workspace.policy is read again where the merged result is needed.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyEmployeeList} from '@src/types/lodex/workspaces/PolicyEmployee';
import {refuse} from '../../access';
import {restateReport} from '../../books';
import {fieldsAt, listOf, textOf} from '../../store/records';
import {needsApprovals} from '../cards/records';
import {describeAccount, endUnfinishedSetup} from '../payments/setup';
import {adminLogin, entryOf, flag, forAll, memberLogin, oneOf, wholeNumber} from './values';
import {
    correctPolicy,
    forAdmins,
    logAll,
    turned,
    undecidedReportsOf,
    upgrade,
    withFullAccess,
    withMembers,
    type LogLine,
    type Workspace,
} from './workspace';

/** When reports are submitted, who approves them, and who pays. */

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, AUTO_REPORTING_OFFSET, REIMBURSEMENT_CHOICES} = CONST.POLICY;
/**
 * MANUAL is not stored as such: it is kept as IMMEDIATE with harvesting switched off, so reading
 * the frequency alone doesn't tell the two apart.
 */
const {IMMEDIATE, MANUAL} = AUTO_REPORTING_FREQUENCIES;
const LAST_DAY = 31;

/** Their titles may tell the period with which they will be submitted. */
export function renameDrafts(workspace: Workspace) {
    // Callers change the schedule first, since the titles are restated from the policy as it then
    // stands.
    for (const report of undecidedReportsOf(workspace).filter(({statusNum}) => statusNum === CONST.REPORT.STATUS_NUM.OPEN)) {
        restateReport(workspace, report);
    }
}

function setFrequency(workspace: Workspace<'frequency'>) {
    const {policy, text, update, log} = workspace;
    const frequency = oneOf(text('frequency'), AUTO_REPORTING_FREQUENCIES);
    // Turns the stored pair back into the choice that it stands for: IMMEDIATE without harvesting
    // was MANUAL.
    const old = policy.autoReportingFrequency === IMMEDIATE && !policy.harvesting?.enabled ? MANUAL : policy.autoReportingFrequency;
    // Harvesting is written only when MANUAL is on either side of the change. Going from MANUAL to
    // another frequency switches it on, going to MANUAL switches it off, and a change between two
    // others leaves it as it was.
    update({
        autoReportingFrequency: frequency === MANUAL ? IMMEDIATE : frequency,
        ...((frequency === MANUAL || old === MANUAL) && {harvesting: {enabled: frequency !== MANUAL}}),
    });
    renameDrafts(workspace);
    if (frequency !== old) {
        log('UPDATE_AUTO_REPORTING_FREQUENCY', `set the submission frequency to "${frequency}"`, {
            oldFrequency: old,
            newFrequency: frequency,
        });
    }
}

function setOffset(workspace: Workspace<'value'>) {
    const {policy, json, update, log} = workspace;
    const sent = fieldsAt(json('value')).autoReportingOffset;
    // A number has to be a whole day from 1 to LAST_DAY. wholeNumber turns away 32 and 2.5 but
    // allows 0, which the || then refuses. Anything that isn't a number must equal one of the
    // named choices.
    const offset = typeof sent === 'number' ? wholeNumber(sent, LAST_DAY) || refuse('Not a day') : oneOf(sent, AUTO_REPORTING_OFFSET);
    update({autoReportingOffset: offset});
    renameDrafts(workspace);
    log('UPDATE_FIELD', 'changed the day on which reports are submitted each month', {
        updatedField: 'autoReportingOffset',
        oldValue: policy.autoReportingOffset ?? AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH,
        newValue: offset,
    });
}

function setApprovalMode({service, policy, json, update, log}: Workspace<'value'>) {
    const sent = fieldsAt(json('value'));
    const [approvalMode, approver] = [oneOf(sent.approvalMode, APPROVAL_MODE), memberLogin(policy, sent.approver)];
    // Approvals can't be switched off while a card's limit depends on them. This is settled before
    // the first write.
    if (approvalMode === APPROVAL_MODE.OPTIONAL && needsApprovals(service.world, policy.workspaceAccountID)) {
        refuse('The limit of a card needs approvals');
    }
    // Without chains everybody submits to the one approver, so the routes and limits of all
    // members are overwritten. In another mode the list of keys is empty, and the merge leaves the
    // members' routes alone.
    const hasNoChains = approvalMode === APPROVAL_MODE.OPTIONAL || approvalMode === APPROVAL_MODE.BASIC;
    const erased = {submitsTo: approver, forwardsTo: null, approvalLimit: null, overLimitForwardsTo: null};
    update({approvalMode, approver, employeeList: forAll(hasNoChains ? Object.keys(policy.employeeList ?? {}) : [], erased)});
    if (approvalMode !== policy.approvalMode) {
        log('UPDATE_FIELD', 'changed the approval mode', {
            updatedField: 'approvalMode',
            oldValue: policy.approvalMode,
            newValue: approvalMode,
        });
    }
}

/**
 * Follows forwardsTo from one member and tells whether the chain comes back to them. With A to B
 * to A, both are seen and the answer for A is true. With A to B to C to B the walk stops at the
 * second B without having met A, so it is false for A but true for B and C. Without `seen` such a
 * circle would never end.
 */
function forwardsInCircle(employees: PolicyEmployeeList, first: string): boolean {
    const seen = new Set<string>();
    let login = employees[first]?.forwardsTo;
    while (login && !seen.has(login)) {
        seen.add(login);
        login = employees[login]?.forwardsTo;
    }
    return seen.has(first);
}

/**
 * Says whom members submit and forward to, and tells the admins' room what is new of it. An empty `submitsTo` stands for the default approver,
 * an empty `forwardsTo` ends a chain; what a route leaves out stays.
 */
export function setRoutes(workspace: Workspace, routes: ReadonlyArray<{email?: unknown; submitsTo?: unknown; forwardsTo?: unknown}>) {
    const {policy, update} = workspace;
    // The default approver, or the owner where none is set. changeWorkflow may have replaced the
    // approver just before, so this has to be read from the policy as it now stands.
    const first = policy.approver || policy.owner;
    // All the missing members are gathered before refusing, so that one correction removes every
    // one of them from the sender's list.
    const gone = routes.map(({email}) => textOf(email)).filter((login) => !entryOf(policy.employeeList, login));
    if (gone.length > 0) {
        refuse('Not a member of the workspace', () => correctPolicy(workspace, {employeeList: forAll(gone, null)}));
    }
    // Only an undefined field is left out of the route. An empty one is resolved here, submitsTo
    // to the default approver and forwardsTo to null, so what is stored is a member or nothing.
    const changes = routes.map(({email, submitsTo, forwardsTo}) => {
        const route = {
            ...(submitsTo !== undefined && {submitsTo: memberLogin(policy, submitsTo || first)}),
            ...(forwardsTo !== undefined && {forwardsTo: forwardsTo ? memberLogin(policy, forwardsTo) : null}),
        };
        return [textOf(email), route] as const;
    });
    update({employeeList: Object.fromEntries(changes)});
    // A circle may run through members whose routes were not sent, so the check needs the merged
    // list and comes after the update. Starting from the changed members is enough to find a
    // circle that these routes close.
    const {employeeList = {}} = workspace.policy;
    if (changes.some(([login]) => forwardsInCircle(employeeList, login))) {
        refuse('The approvers forward in a circle');
    }
    // There are chains when the default approver forwards to somebody or a member submits to
    // somebody else. With A as the default approver, B submitting to A is basic; once C submits to
    // B the mode is advanced. A member without submitsTo counts as submitting to the default
    // approver.
    const hasChains = !!employeeList[first]?.forwardsTo || Object.values(employeeList).some(({submitsTo = first}) => submitsTo !== first);
    update({approvalMode: hasChains ? APPROVAL_MODE.ADVANCED : APPROVAL_MODE.BASIC});
    if (hasChains) {
        upgrade(workspace);
    }
    // Compares with the routes from before the update, so a route that was sent but stays the same
    // gives no line. A missing forwardsTo and null both mean that the chain ends there.
    const lines = changes.flatMap(([login, {submitsTo, forwardsTo}]) => {
        const before = entryOf(policy.employeeList, login);
        return [
            submitsTo && submitsTo !== before?.submitsTo && `set the approver of ${login} to ${submitsTo}`,
            forwardsTo !== undefined &&
                forwardsTo !== (before?.forwardsTo ?? null) &&
                `set ${login} to forward approved reports to ${forwardsTo ?? 'nobody'}`,
        ].flatMap((line): LogLine[] => (line ? [['UPDATE_FIELD', line]] : []));
    });
    logAll(workspace, lines, ['UPDATE_FIELD', 'changed an approval workflow']);
}

/** Adding, editing and removing a workflow all come down to new routes. */
function changeWorkflow(workspace: Workspace<'defaultApprover' | 'employees'>) {
    const {policy, text, json, update} = workspace;
    // Has to come before setRoutes, which takes the default approver from the policy for empty
    // routes and for the approval mode.
    if (text('defaultApprover')) {
        update({approver: memberLogin(policy, text('defaultApprover'))});
    }
    setRoutes(workspace, listOf(json('employees')));
}

/** Only an open business account of the sender's own that allows debits, in the workspace's currency, can become the one that it pays from. */
function setReimbursement(workspace: Workspace<'bankAccountID' | 'reimbursementChoice'>) {
    const {service, accountID, policy, text, update, log} = workspace;
    const reimbursementChoice = oneOf(text('reimbursementChoice'), REIMBURSEMENT_CHOICES);
    // Text that is empty, zero or not a number becomes undefined and stands for no new account.
    const bankAccountID = Number(text('bankAccountID')) || undefined;
    if (bankAccountID && bankAccountID !== policy.achAccount?.bankAccountID) {
        // Looked up in the sender's own list of accounts, so the number of somebody else's account
        // finds nothing that fits. An account that names no currency counts as one in US dollars.
        const account = fieldsAt(service.world.view(accountID, LODEXKEYS.BANK_ACCOUNT_LIST), String(bankAccountID), 'accountData');
        const {STATE, TYPE} = CONST.BANK_ACCOUNT;
        const currency = fieldsAt(account, 'additionalData').currency ?? CONST.CURRENCY.USD;
        const isFitting = account.state === STATE.OPEN && account.type === TYPE.BUSINESS && account.allowDebit === true;
        if (!isFitting || currency !== policy.outputCurrency) {
            refuse('No such bank account');
        }
        endUnfinishedSetup(workspace, workspace.policyID);
        // Only the last four digits reach the policy, behind a fixed mask: 000123456789 is stored
        // as XXXXXXXX6789.
        const lastDigits = textOf(account.accountNumber).slice(-4);
        const reimburser = service.accounts.loginOf(accountID);
        const bankName = textOf(fieldsAt(account, 'additionalData').bankName);
        update({
            achAccount: {
                bankAccountID,
                accountNumber: `XXXXXXXX${lastDigits}`,
                state: textOf(account.state),
                addressName: textOf(account.addressName),
                bankName,
                reimburser,
            },
            reimburser,
        });
        log('UPDATE_ACH_ACCOUNT', describeAccount(lastDigits));
    } else {
        // Reached when no account is sent or the one in use is sent again. An account in use stays
        // and keeps its payer; without one achAccount is cleared and the owner pays unless another
        // payer is stored.
        const reimburser = policy.achAccount?.reimburser ?? policy.owner;
        update({achAccount: policy.achAccount?.bankAccountID ? {reimburser} : null, reimburser});
    }
    update({reimbursementChoice});
    // With its first account a workspace pays in another way, but its payments were on before
    const {REIMBURSEMENT_NO} = REIMBURSEMENT_CHOICES;
    // A workspace that has never chosen counts as off. Moving between two choices that both pay
    // therefore logs nothing here.
    const isOn = (choice: string = REIMBURSEMENT_NO) => choice !== REIMBURSEMENT_NO;
    if (isOn(reimbursementChoice) !== isOn(policy.reimbursementChoice)) {
        log('UPDATE_REIMBURSEMENT_CHOICE', `${turned(isOn(reimbursementChoice))} payments`);
    }
}

/** Without an account any admin pays. Somebody who was offline when it went may still have chosen one of them. */
function setPayer({policy, text, update, log}: Workspace<'reimburserEmail'>) {
    if (!policy.achAccount?.bankAccountID) {
        update({achAccount: null, reimburser: policy.owner});
        return;
    }
    const reimburser = adminLogin(policy, text('reimburserEmail'));
    // The payer is stored twice, in the account and beside it, and both have to change together:
    // setReimbursement takes it from the account first.
    update({achAccount: {reimburser}, reimburser});
    log('UPDATE_FIELD', `made ${reimburser} the authorized payer`);
}

/** When reports are submitted is a matter of routine, but not who approves and who pays. */
export const workflowHandlers = forAdmins({
    // setFrequency reads the same harvesting switch: once it is off, a stored IMMEDIATE counts as
    // MANUAL there.
    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_HARVESTING]: ({text, update, log}) => {
        const enabled = flag(text('enabled'));
        update({autoReporting: enabled, harvesting: {enabled}});
        log('UPDATE_AUTO_HARVESTING', `${turned(enabled)} scheduled submission`);
    },
    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY]: setFrequency,
    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_MONTHLY_OFFSET]: setOffset,
    [WRITE_COMMANDS.SET_WORKSPACE_APPROVAL_MODE]: withFullAccess(withMembers(setApprovalMode)),
    [WRITE_COMMANDS.CREATE_WORKSPACE_APPROVAL]: withFullAccess(withMembers(changeWorkflow)),
    [WRITE_COMMANDS.UPDATE_WORKSPACE_APPROVAL]: withFullAccess(withMembers(changeWorkflow)),
    [WRITE_COMMANDS.REMOVE_WORKSPACE_APPROVAL]: withFullAccess(withMembers(changeWorkflow)),
    [WRITE_COMMANDS.SET_WORKSPACE_PAYER]: withFullAccess(withMembers(setPayer)),
    [WRITE_COMMANDS.SET_WORKSPACE_REIMBURSEMENT]: withFullAccess(setReimbursement),
});
