/**
 * Supplies fixed English display labels for six workspace approval modes, keyed by mode.
 */
export const workspaceApprovalModes = {
    advanced: 'Advanced approval',
    billcom: 'Bill.com approval',
    dynamicExternal: 'Dynamic external approval',
    reportwise: 'Reportwise approval',
    submitAndApprove: 'Submit and approve',
    submitAndClose: 'Submit and close',
};
