/**
 * Holds the English labels for approval modes, keyed by mode.
 */
export const workspaceApprovalModes = {
    advanced: 'Advanced',
    billcom: 'Billcom',
    dynamicExternal: 'Dynamic external',
    reportwise: 'Reportwise',
    submitAndApprove: 'Submit and approve',
    submitAndClose: 'Submit and close',
};
