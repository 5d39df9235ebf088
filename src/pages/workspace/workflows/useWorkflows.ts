/*
 * Derives the workflows of a workspace from its employee list on each render, and adds the stored
 * draft to them. The workflow pages share it, so they agree on what counts as a draft.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {convertPolicyEmployeesToApprovalWorkflows} from '@src/libs/workspaces/WorkflowUtils';

export const WORKFLOWS_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_WORKFLOWS_ENABLED;

/** The approval workflows of the address's workspace, and the one of them that is being added or edited. */
export function useWorkflows() {
    const workspace = useWorkspace();
    const {localeCompare} = useLocalize();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [stored, {status}] = useLodex(LODEXKEYS.APPROVAL_WORKFLOW);
    // The store has room for one draft, so one left over from another workspace is ignored here.
    const draft = stored?.policyID === workspace.policyID ? stored : undefined;
    const {approvalWorkflows, availableMembers} = convertPolicyEmployeesToApprovalWorkflows(workspace.policy, people, localeCompare);
    // A new draft has no original approver, so the other workflows then include each that has a
    // first approver.
    return {
        ...workspace,
        draft,
        isLoadingDraft: status === 'loading',
        availableMembers,
        workflows: approvalWorkflows,
        otherWorkflows: approvalWorkflows.filter(({approvers}) => approvers[0]?.email !== draft?.originalApproverEmail),
    };
}
