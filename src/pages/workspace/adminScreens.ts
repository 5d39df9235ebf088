import SCREENS from '@src/constants/SCREENS';

const {WORKSPACE} = SCREENS;

export const adminPages = {
    [WORKSPACE.MORE_FEATURES]: () => import('./features/WorkspaceMoreFeaturesPage'),

    [WORKSPACE.WORKFLOWS]: () => import('./workflows/WorkspaceWorkflowsPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_AUTOREPORTING_FREQUENCY]: () => import('./workflows/WorkspaceAutoReportingFrequencyPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_AUTOREPORTING_MONTHLY_OFFSET]: () => import('./workflows/WorkspaceAutoReportingMonthlyOffsetPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_PAYER]: () => import('./workflows/WorkspaceWorkflowsPayerPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM]: () => import('./workflows/WorkspaceWorkflowsApprovalsExpensesFromPage'),
    [WORKSPACE.WORKFLOWS_APPROVALS_APPROVER]: () => import('./workflows/WorkspaceWorkflowsApprovalsApproverPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_NEW]: () => import('./workflows/WorkspaceWorkflowsApprovalsCreatePage'),
    [SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_EDIT]: () => import('./workflows/WorkspaceWorkflowsApprovalsEditPage'),
};
