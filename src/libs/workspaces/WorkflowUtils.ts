import CONST from '@src/constants/CONST';
import {indexByLogin, readDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import type {ApprovalWorkflow, WorkflowApprover, WorkflowMember} from '@src/types/lodex/workspaces/ApprovalWorkflow';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyEmployeeList} from '@src/types/lodex/workspaces/PolicyEmployee';
import {getApprovalWorkflow, getDefaultApprover, getMemberLogins} from './PolicyUtils';

/**
 * A workspace stores no workflows, only whom each member submits to and whom each approver forwards to. A workflow is the members who
 * share a first approver, with the chain that begins there.
 */

const {ADVANCED, BASIC} = CONST.POLICY.APPROVAL_MODE;

export type Workflow = Pick<ApprovalWorkflow, 'members' | 'approvers' | 'isDefault'>;

/** The logins from an approver on. A chain that runs in a circle ends with the first login that comes again. */
export function getApproverChain(employees: PolicyEmployeeList | undefined, first: string): string[] {
    const chain: string[] = [];
    let login: string | undefined = first;
    while (login && employees?.[login]) {
        const isCircle = chain.includes(login);
        chain.push(login);
        login = isCircle ? undefined : employees[login]?.forwardsTo;
    }
    return chain;
}

/** Gives the function that makes a row for a login. */
export function describeMembers(personalDetails: PersonalDetailsList | undefined): (email: string) => WorkflowMember {
    const people = indexByLogin(personalDetails ?? {});
    return (email) => {
        const person = people.get(email.toLowerCase());
        return {email, displayName: readDisplayName(person?.displayName || email), avatar: person?.avatar};
    };
}

/** The workflows of a workspace, the default one first, the others by their first approver. */
export function convertPolicyEmployeesToApprovalWorkflows(
    policy: Policy | undefined,
    personalDetails: PersonalDetailsList | undefined,
    localeCompare: (a: string, b: string) => number,
) {
    const employees = policy?.employeeList ?? {};
    const defaultApprover = getDefaultApprover(policy);
    const isAdvanced = getApprovalWorkflow(policy) !== BASIC;
    const describe = describeMembers(personalDetails);
    const byName = (one?: WorkflowMember, other?: WorkflowMember) => localeCompare(one?.displayName ?? '', other?.displayName ?? '');
    const availableMembers = getMemberLogins(policy).map(describe).sort(byName);

    const membersByApprover = new Map<string, WorkflowMember[]>([[defaultApprover, []]]);
    for (const member of availableMembers) {
        const {submitsTo = ''} = employees[member.email] ?? {};
        const approver = isAdvanced && employees[submitsTo] ? submitsTo : defaultApprover;
        const members = membersByApprover.get(approver) ?? [];
        members.push(member);
        membersByApprover.set(approver, members);
    }
    const approvalWorkflows = [...membersByApprover]
        .map(([first, members]): Workflow => {
            const approvers = (isAdvanced ? getApproverChain(employees, first) : [first]).map(describe);
            return {members, approvers, isDefault: first === defaultApprover};
        })
        .sort((one, other) => Number(other.isDefault) - Number(one.isDefault) || byName(one.approvers[0], other.approvers[0]));
    return {approvalWorkflows, availableMembers};
}

/** Whether an approver also stands in a workflow other than the one that begins with `ownFirstApprover`, where a change would show too. */
export function isApproverInOtherWorkflows(workflows: readonly Workflow[], email: string, ownFirstApprover: string | undefined): boolean {
    return workflows.some(
        ({approvers}) => approvers[0]?.email !== ownFirstApprover && approvers.some((approver) => approver.email === email),
    );
}

/** Whether the approver at a place has approved before in the same chain. */
function isCircularApprover(approvers: readonly WorkflowApprover[], index: number): boolean {
    return approvers.findIndex(({email}) => email === approvers[index]?.email) < index;
}

/** What keeps a workflow from being saved: translation keys under "members" and "approver-0", "approver-1" and so on. */
export function getApprovalWorkflowErrors({members, approvers, isDefault}: Workflow): Errors {
    const errors: Errors = {};
    if (!isDefault && members.length === 0) {
        errors.members = 'common.error.fieldRequired';
    }
    if (approvers.length === 0) {
        errors['approver-0'] = 'common.error.fieldRequired';
    }
    for (const index of approvers.keys()) {
        if (isCircularApprover(approvers, index)) {
            errors[`approver-${index}`] = 'workflowsPage.approverCircularReference';
        }
    }
    return errors;
}

type Routes = Record<string, {submitsTo?: string; forwardsTo?: string}>;

/**
 * What changes in a workspace when a workflow takes the place of another: without `before` it is new, without `after` it is removed.
 * `employees` holds only what differs; an empty `forwardsTo` ends a chain.
 */
export function convertApprovalWorkflowToPolicyEmployees(policy: Policy, before: Workflow | undefined, after: Workflow | undefined) {
    const stored = policy.employeeList ?? {};
    const oldDefault = getDefaultApprover(policy);
    const chain = after?.approvers.map(({email}) => email) ?? [];
    const [first = oldDefault] = chain;
    const approver = after?.isDefault ? first : oldDefault;
    const joining = new Set(after?.isDefault ? [] : after?.members.map(({email}) => email));
    const leaving = new Set(before?.members.map(({email}) => email));

    const routes: Routes = {};
    for (const login of getMemberLogins(policy)) {
        const {submitsTo = oldDefault, forwardsTo = ''} = stored[login] ?? {};
        const fallback = leaving.has(login) || submitsTo === oldDefault ? approver : submitsTo;
        routes[login] = {
            submitsTo: joining.has(login) ? first : fallback,
            forwardsTo: chain.includes(login) ? (chain[chain.indexOf(login) + 1] ?? '') : forwardsTo,
        };
    }
    // An approver who has left this workflow goes on forwarding only for the sake of another
    const firstApprovers = new Set([approver, ...Object.values(routes).map(({submitsTo = ''}) => submitsTo)]);
    const inUse = new Set([...firstApprovers].flatMap((login) => getApproverChain(routes, login)));
    for (const {email} of before?.approvers ?? []) {
        if (routes[email] && !inUse.has(email)) {
            routes[email].forwardsTo = '';
        }
    }

    const employees: Routes = {};
    for (const [login, route] of Object.entries(routes)) {
        for (const field of ['submitsTo', 'forwardsTo'] as const) {
            if (route[field] !== (stored[login]?.[field] ?? '')) {
                employees[login] = {...employees[login], [field]: route[field]};
            }
        }
    }
    return {employees, approver, approvalMode: inUse.size > 1 ? ADVANCED : BASIC};
}

/** How approvals begin once they are switched on: a sheet may have named the approvers of members before. */
export const getModeOfNewApprovals = (policy: Policy) =>
    convertApprovalWorkflowToPolicyEmployees(policy, undefined, undefined).approvalMode;
