import CONST from '@src/constants/CONST';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** Whether reports of a workspace go to anybody for approval. */
export const hasApprovals = (policy: Policy | undefined): boolean =>
    !!policy?.areWorkflowsEnabled && policy.approvalMode !== CONST.POLICY.APPROVAL_MODE.OPTIONAL;
