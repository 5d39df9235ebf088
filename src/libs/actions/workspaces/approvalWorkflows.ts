import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {
    convertApprovalWorkflowToPolicyEmployees,
    describeMembers,
    getApprovalWorkflowErrors,
    getApproverChain,
} from '@src/libs/workspaces/WorkflowUtils';
import type {Workflow} from '@src/libs/workspaces/WorkflowUtils';
import type {WriteTaking} from '@src/types/commands';
import type {Routes} from '@src/types/commands/workspaces';
import type {ApprovalWorkflow, WorkflowApprover} from '@src/types/lodex/workspaces/ApprovalWorkflow';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {buildFieldError, forAll, policyKey} from './changePolicy';

/** The one workflow that is being added or edited, and saving it. */

const DRAFT = LODEXKEYS.APPROVAL_WORKFLOW;

export function setApprovalWorkflow(draft: ApprovalWorkflow): void {
    void Lodex.set(DRAFT, draft);
}

export function startEditingApprovalWorkflow(policyID: string, workflow: Workflow): void {
    setApprovalWorkflow({...workflow, action: 'edit', policyID, originalApproverEmail: workflow.approvers[0]?.email});
}

export function clearApprovalWorkflow(): void {
    void Lodex.set(DRAFT, null);
}

function changeApprovers(change: (approvers: WorkflowApprover[]) => WorkflowApprover[]) {
    const draft = Lodex.getCached(DRAFT);
    if (draft) {
        void Lodex.merge(DRAFT, {approvers: change(draft.approvers), errors: null});
    }
}

/** Puts an approver at a place of the chain. One who already forwards in another workflow brings along those who follow there. */
export function setApprovalWorkflowApprover(policyID: string, email: string, index: number): void {
    const chain = getApproverChain(getPolicy(policyID)?.employeeList, email).map(
        describeMembers(Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST)),
    );
    changeApprovers((approvers) =>
        approvers[index]?.email === email
            ? approvers
            : [...approvers.slice(0, index), ...chain, ...(chain.length > 1 ? [] : approvers.slice(index + 1))],
    );
}

export function clearApprovalWorkflowApprover(index: number): void {
    changeApprovers((approvers) => approvers.toSpliced(index, 1));
}

/** Whether the draft can be saved. What is wrong stays in its `errors`. */
export function validateApprovalWorkflow(draft: ApprovalWorkflow): boolean {
    const errors = getApprovalWorkflowErrors(draft);
    void Lodex.set(DRAFT, {...draft, errors});
    return isEmptyObject(errors);
}

/**
 * The command names the default approver only to change it, and leaves `submitsTo` empty for those who submit there: another admin may have
 * chosen somebody else by then. The error of a refusal stands on the workspace under "approvalMode". The draft stays for the page that is
 * closing.
 */
function replaceWorkflow(command: WriteTaking<Routes>, policyID: string, before: Workflow | undefined, after: Workflow | undefined) {
    const policy = getPolicy(policyID);
    if (!policy) {
        return;
    }
    const {employees, approver, approvalMode} = convertApprovalWorkflowToPolicyEmployees(policy, before, after);
    const isNewDefault = approver !== policy.approver;
    if (isEmptyObject(employees) && !isNewDefault) {
        return;
    }
    const changes = Object.entries(employees);
    const routes = changes.map(([email, route]) => ({email, ...route, ...(route.submitsTo === approver && {submitsTo: ''})}));
    const employeeList = Object.fromEntries(
        changes.map(([login, route]) => [
            login,
            {
                ...route,
                ...(route.forwardsTo === '' && {forwardsTo: null}),
                pendingFields: forAll(Object.keys(route), CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE),
            },
        ]),
    );
    void write(
        command,
        {policyID, defaultApprover: isNewDefault ? approver : undefined, employees: JSON.stringify(routes)},
        joinUpdates(
            optimisticMerge(policyKey(policyID), {employeeList, approvalMode}),
            isNewDefault ? optimisticMerge(policyKey(policyID), {approver}, {pendingFields: ['approver']}) : {},
            buildFieldError(policyID, 'approvalMode', 'workflowsApproverPage.genericErrorMessage'),
        ),
    );
}

export const createApprovalWorkflow = (policyID: string, workflow: Workflow): void =>
    replaceWorkflow(WRITE_COMMANDS.CREATE_WORKSPACE_APPROVAL, policyID, undefined, workflow);

/** `original` is the workflow as the workspace has it. */
export const updateApprovalWorkflow = (policyID: string, original: Workflow, workflow: Workflow): void =>
    replaceWorkflow(WRITE_COMMANDS.UPDATE_WORKSPACE_APPROVAL, policyID, original, workflow);

/** Its members go back to the default workflow. */
export const removeApprovalWorkflow = (policyID: string, original: Workflow): void =>
    replaceWorkflow(WRITE_COMMANDS.REMOVE_WORKSPACE_APPROVAL, policyID, original, undefined);
