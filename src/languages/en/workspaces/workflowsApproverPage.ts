/**
 * Holds the English wording for choosing who approves a member's submissions.
 */
export const workflowsApproverPage = {
    genericErrorMessage: "The approver couldn't be changed. Please try again or contact support.",
    header: 'Send to this member for approval:',
    approvesByDefault: 'Already approves by default',
};
