/**
 * Holds the English wording for confirming a new approval workflow.
 */
export const workflowsCreateApprovalsPage = {
    additionalApprover: 'Additional approver',
    header: 'Add more approvers and confirm.',
    submitButton: 'Add workflow',
    title: 'Confirm',
};
