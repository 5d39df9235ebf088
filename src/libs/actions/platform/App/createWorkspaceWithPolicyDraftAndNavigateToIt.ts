import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {createDraftInitialWorkspace, createWorkspace} from '@src/libs/actions/workspaces';
import type {CreateWorkspaceOptions, NewWorkspaceOptions} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {generatePolicyID} from '@src/libs/workspaces/PolicyUtils';

interface Options extends NewWorkspaceOptions, Pick<CreateWorkspaceOptions, 'lastUsedPaymentMethod'> {
    /** Whether the older product has handed over; then there is a screen to go back to first. */
    transitionFromOldDeck?: boolean;
    backTo?: string;
    routeToNavigateAfterCreate?: string;
}

/** Creates a workspace and opens it. Its pages have a draft to show in the meantime. */
export async function createWorkspaceWithPolicyDraftAndNavigateToIt({
    transitionFromOldDeck = false,
    backTo = '',
    routeToNavigateAfterCreate,
    introSelected,
    ...options
}: Options): Promise<void> {
    const policyID = options.policyID || generatePolicyID();
    createDraftInitialWorkspace({...options, policyID, introSelected});
    await Navigation.isNavigationReady();
    if (transitionFromOldDeck) {
        Navigation.goBack();
    }
    createWorkspace({...options, policyID, engagementChoice: CONST.ONBOARDING_CHOICES.MANAGE_TEAM});
    const route = routeToNavigateAfterCreate || ROUTES.WORKSPACE_INITIAL.getRoute(policyID, backTo);
    Navigation.navigate(route, {forceReplace: !transitionFromOldDeck});
}
