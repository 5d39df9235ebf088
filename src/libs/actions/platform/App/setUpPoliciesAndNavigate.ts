import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {isLoggingInAsNewUser} from '@src/libs/people/SessionUtils';
import type {Session} from '@src/types/lodex/people/Session';
import {createWorkspaceWithPolicyDraftAndNavigateToIt} from './createWorkspaceWithPolicyDraftAndNavigateToIt';
import {navigateToExitTo} from './navigateToExitTo';

/** Goes where the link that opened this window leads; not when it was made for somebody else. The older product hands a new workspace over whole. */
export async function setUpPoliciesAndNavigate(session: Session | undefined): Promise<void> {
    const {href, pathname, search} = window.location;
    const parameters = new URLSearchParams(search);
    const exitTo = parameters.get('exitTo');
    if (!session || !exitTo || (session.email && isLoggingInAsNewUser(href, session.email))) {
        return;
    }
    if (exitTo === ROUTES.WORKSPACE_NEW && pathname.startsWith(`/${ROUTES.TRANSITION_BETWEEN_APPS}`)) {
        await createWorkspaceWithPolicyDraftAndNavigateToIt({
            introSelected: Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED),
            policyOwnerEmail: parameters.get('ownerEmail') ?? '',
            policyName: parameters.get('policyName') ?? '',
            makeMeAdmin: !!parameters.get('makeMeAdmin'),
            transitionFromOldDeck: true,
        });
        return;
    }
    await navigateToExitTo(exitTo);
}
