import type {Errors} from '../OfflineFeedback';

export interface WorkflowMember {
    email: string;
    displayName: string;
    avatar?: string;
}

export interface WorkflowApprover extends WorkflowMember {
    /** Login of whoever approves next. */
    forwardsTo?: string;
    /** Above this amount, in minor units, the report goes to somebody else. */
    approvalLimit?: number | null;
    overLimitForwardsTo?: string;
}

/** The chain of approval that is being added or edited. */
export interface ApprovalWorkflow {
    action: 'create' | 'edit';
    policyID?: string;

    /** Whom the workflow began with before it was edited. */
    originalApproverEmail?: string;
    /** Whose reports take this way. */
    members: WorkflowMember[];
    /** In the order in which they approve. */
    approvers: WorkflowApprover[];
    isDefault: boolean;
    /** Empty when it can be saved. */
    errors?: Errors | null;
}
