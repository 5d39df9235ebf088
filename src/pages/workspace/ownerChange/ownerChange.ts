/*
 * Decides whether a user may take over a workspace, and opens the flow that asks for it.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {clearWorkspaceOwnerChangeFlow} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** An admin may take over a paid workspace that is somebody else's. */
export const canTakeOver = (policy: Policy | undefined, login: string) =>
    isPaidGroupPolicy(policy) &&
    policy?.employeeList?.[login]?.role === CONST.POLICY.ROLE.ADMIN &&
    policy.owner !== login &&
    !policy.pendingAction;

/**
 * Clearing comes first because a success or failure flag from an earlier attempt would make the
 * confirmation page jump straight to that old outcome without asking.
 */
export function startOwnerChange({id, ownerAccountID = CONST.DEFAULT_NUMBER_ID}: Policy, backTo?: string) {
    clearWorkspaceOwnerChangeFlow(id);
    Navigation.navigate(ROUTES.WORKSPACE_OWNER_CHANGE_CHECK.getRoute(id, ownerAccountID, backTo));
}
