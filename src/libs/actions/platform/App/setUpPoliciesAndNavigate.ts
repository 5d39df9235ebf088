import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {isLoggingInAsNewUser} from '@src/libs/people/SessionUtils';
import {generateDefaultWorkspaceName} from '@src/libs/workspaces/PolicyUtils';
import type {Session} from '@src/types/lodex/people/Session';
import {createWorkspaceWithPolicyDraftAndNavigateToIt} from './createWorkspaceWithPolicyDraftAndNavigateToIt';
import {navigateToExitTo} from './navigateToExitTo';

/**
 * Goes where the link that opened this window leads; not when it was made for somebody else. The older product hands a new workspace over
 * whole. It is made at once for the user; one that somebody else would own, only if they agree.
 */
export async function setUpPoliciesAndNavigate(
    session: Session | undefined,
    agree: (workspace: string, owner: string) => Promise<boolean>,
): Promise<void> {
    const {href, pathname, search} = window.location;
    const parameters = new URLSearchParams(search);
    const exitTo = parameters.get('exitTo');
    if (!session || !exitTo || (session.email && isLoggingInAsNewUser(href, session.email))) {
        return;
    }
    const isHandOver = pathname.startsWith(`/${ROUTES.TRANSITION_BETWEEN_APPS}`);
    if (isHandOver && exitTo === ROUTES.WORKSPACE_NEW) {
        const policyOwnerEmail = parameters.get('ownerEmail') ?? '';
        const policyName = parameters.get('policyName') ?? '';
        const isForSomebodyElse = !!policyOwnerEmail && policyOwnerEmail !== session.email;
        if (isForSomebodyElse && !(await agree(policyName || generateDefaultWorkspaceName(policyOwnerEmail), policyOwnerEmail))) {
            Navigation.resetToHome();
            return;
        }
        await createWorkspaceWithPolicyDraftAndNavigateToIt({
            introSelected: Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED),
            policyOwnerEmail,
            policyName,
            makeMeAdmin: !!parameters.get('makeMeAdmin'),
            transitionFromOldDeck: true,
        });
        return;
    }
    // The hand-over has a page of its own, which gives way to any other
    if (!isHandOver) {
        await navigateToExitTo(exitTo);
    }
}
