/*
 * Maps screens for running workspaces and domains to functions that import their pages on demand.
 * Building the map loads none of these pages; a call to one of the functions starts the import and
 * returns a promise of the module. The keys are computed from the SCREENS constants, so the map
 * follows a changed screen name by itself.
 */
import SCREENS from '@src/constants/SCREENS';

const {WORKSPACE} = SCREENS;

/**
 * Should two keys ever have the same value, the later entry would silently replace the earlier
 * one, so each screen needs a name of its own. The paths are relative to this folder and must be
 * changed when a page is moved.
 */
export const adminPages = {
    [WORKSPACE.MORE_FEATURES]: () => import('./features/WorkspaceMoreFeaturesPage'),

    // Some screens of this group are found under WORKSPACE and others directly on SCREENS. The two
    // forms are not interchangeable, so take the one under which the constant is declared.
    [WORKSPACE.WORKFLOWS]: () => import('./workflows/WorkspaceWorkflowsPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_AUTOREPORTING_FREQUENCY]: () => import('./workflows/WorkspaceAutoReportingFrequencyPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_AUTOREPORTING_MONTHLY_OFFSET]: () => import('./workflows/WorkspaceAutoReportingMonthlyOffsetPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_PAYER]: () => import('./workflows/WorkspaceWorkflowsPayerPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM]: () => import('./workflows/WorkspaceWorkflowsApprovalsExpensesFromPage'),
    [WORKSPACE.WORKFLOWS_APPROVALS_APPROVER]: () => import('./workflows/WorkspaceWorkflowsApprovalsApproverPage'),
    [SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_NEW]: () => import('./workflows/WorkspaceWorkflowsApprovalsCreatePage'),
    [SCREENS.WORKSPACE_WORKFLOWS_APPROVALS_EDIT]: () => import('./workflows/WorkspaceWorkflowsApprovalsEditPage'),

    [SCREENS.SET_DEFAULT_WORKSPACE]: () => import('./list/SetDefaultWorkspacePage'),
    [WORKSPACE.DUPLICATE]: () => import('./duplicate/WorkspaceDuplicatePage'),
    [SCREENS.WORKSPACE_DUPLICATE_SELECT_FEATURES]: () => import('./duplicate/WorkspaceDuplicateSelectFeaturesPage'),
    [SCREENS.WORKSPACE_JOIN_USER]: () => import('./members/WorkspaceJoinUserPage'),
    [SCREENS.WORKSPACE_OWNER_CHANGE_CHECK]: () => import('./ownerChange/WorkspaceOwnerChangeWrapperPage'),
    [SCREENS.WORKSPACE_OWNER_CHANGE_SUCCESS]: () => import('./ownerChange/WorkspaceOwnerChangeSuccessPage'),
    [SCREENS.WORKSPACE_OWNER_CHANGE_ERROR]: () => import('./ownerChange/WorkspaceOwnerChangeErrorPage'),

    [WORKSPACE.INVOICES]: () => import('./invoices/WorkspaceInvoicesPage'),
    [WORKSPACE.INVOICES_COMPANY_NAME]: () => import('./invoices/WorkspaceInvoicingDetailsName'),
    [WORKSPACE.INVOICES_COMPANY_WEBSITE]: () => import('./invoices/WorkspaceInvoicingDetailsWebsite'),
    [SCREENS.WORKSPACE_INVOICES_VERIFY_ACCOUNT]: () => import('./invoices/WorkspaceInvoicesVerifyAccountPage'),

    [WORKSPACE.RECEIPT_PARTNERS]: () => import('./receiptPartners/WorkspaceReceiptPartnersPage'),
    [SCREENS.WORKSPACE_RECEIPT_PARTNERS_INVITE]: () => import('./receiptPartners/InviteReceiptPartnerPolicyPage'),
    [SCREENS.WORKSPACE_RECEIPT_PARTNERS_INVITE_EDIT]: () => import('./receiptPartners/EditInviteReceiptPartnerPolicyPage'),
    [SCREENS.WORKSPACE_RECEIPT_PARTNERS_CHANGE_BILLING_ACCOUNT]: () => import('./receiptPartners/ChangeReceiptBillingAccountPage'),

    [SCREENS.DOMAIN.INITIAL]: () => import('./domains/DomainInitialPage'),
    [SCREENS.DOMAIN.SAML]: () => import('./domains/DomainSamlPage'),
    [SCREENS.DOMAIN.VERIFY]: () => import('./domains/VerifyDomainPage'),
    [SCREENS.DOMAIN.VERIFIED]: () => import('./domains/DomainVerifiedPage'),
    // This screen and DOMAIN.VERIFY share one page, as the next one does with DOMAIN.VERIFIED. A
    // change to either page therefore shows on both of its screens, and the page can be reached
    // under two different names.
    [SCREENS.WORKSPACES_VERIFY_DOMAIN]: () => import('./domains/VerifyDomainPage'),
    [SCREENS.WORKSPACES_DOMAIN_VERIFIED]: () => import('./domains/DomainVerifiedPage'),
};
