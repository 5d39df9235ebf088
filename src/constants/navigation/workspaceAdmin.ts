/** Panes in which admins set up workflows, invoices and receipt partners, and in which a workspace is joined, copied or handed over. */
import {route, withQuery} from './route';
import {routesOf, screensOf} from './panes';

/**
 * `as const` keeps each path as its exact text in the types, parameters such as `:policyID`
 * included. The two invite panes differ by a single letter, `invite` and `invites`, and both
 * outcomes of an owner change extend the path of the check by one segment.
 */
export const adminPanes = {
    WORKSPACE_WORKFLOWS_AUTOREPORTING_FREQUENCY: 'workspaces/:policyID/workflows/frequency',
    WORKSPACE_WORKFLOWS_AUTOREPORTING_MONTHLY_OFFSET: 'workspaces/:policyID/workflows/frequency/day',
    WORKSPACE_WORKFLOWS_PAYER: 'workspaces/:policyID/workflows/payer',
    WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM: 'workspaces/:policyID/workflows/approvals/expenses-from',
    WORKSPACE_WORKFLOWS_APPROVALS_NEW: 'workspaces/:policyID/workflows/approvals/new',
    WORKSPACE_WORKFLOWS_APPROVALS_EDIT: 'workspaces/:policyID/workflows/approvals/edit/:firstApproverEmail',
    WORKSPACE_OWNER_CHANGE_CHECK: 'workspaces/:policyID/members/:accountID/change-owner',
    WORKSPACE_OWNER_CHANGE_SUCCESS: 'workspaces/:policyID/members/:accountID/change-owner/success',
    WORKSPACE_OWNER_CHANGE_ERROR: 'workspaces/:policyID/members/:accountID/change-owner/failure',
    WORKSPACE_INVOICES_VERIFY_ACCOUNT: 'workspaces/:policyID/invoices/verify-account',
    WORKSPACE_RECEIPT_PARTNERS_INVITE: 'workspaces/:policyID/receipt-partners/:integration/invite',
    WORKSPACE_RECEIPT_PARTNERS_INVITE_EDIT: 'workspaces/:policyID/receipt-partners/:integration/invites',
    WORKSPACE_RECEIPT_PARTNERS_CHANGE_BILLING_ACCOUNT: 'workspaces/:policyID/receipt-partners/:integration/billing-account',
} as const;

export const duplicatePanes = {WORKSPACE_DUPLICATE_SELECT_FEATURES: 'workspaces/:policyID/duplicate/select-features'} as const;

/**
 * Kept out of `routesOf` below, because a link to this pane carries an inviter besides the
 * parameter in its path.
 */
export const joinPanes = {WORKSPACE_JOIN_USER: 'workspaces/:policyID/join'} as const;

/**
 * A table spread here has to reach `adminRoutes` too, or its panes get a screen without a route.
 */
export const adminScreens = screensOf({...adminPanes, ...duplicatePanes, ...joinPanes});

export const adminRoutes = {
    ...routesOf({...adminPanes, ...duplicatePanes}),
    WORKSPACE_JOIN_USER: {
        route: joinPanes.WORKSPACE_JOIN_USER,
        getRoute: (policyID: string, inviterEmail: string) =>
            withQuery(route(joinPanes.WORKSPACE_JOIN_USER).getRoute(policyID), {email: inviterEmail}),
    },
};
