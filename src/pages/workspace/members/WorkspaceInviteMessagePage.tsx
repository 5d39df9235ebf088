/*
 * Renders the message step of an invitation and decides where each exit leads. Going back returns
 * to the choice of people with the caller's return route passed along; a finished invitation
 * closes the modal, opens the members list and gives the done signal.
 */
import {WorkspaceInviteMessage} from '@src/components/workspaces/WorkspaceInviteMessage';
import ROUTES from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';

/** The second step of an invitation, which ends on the list of members. */
export default function WorkspaceInviteMessagePage() {
    const {params, policyID} = useWorkspace();
    return (
        <WorkspaceInviteMessage
            policyID={policyID}
            onBack={() => Navigation.goBack(ROUTES.WORKSPACE_INVITE.getRoute(policyID, params.backTo))}
            onInvited={() => {
                Navigation.dismissModal();
                // Queued as a microtask so that this navigation starts after the dismissal has
                // been issued, not in the middle of it.
                Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(ROUTES.WORKSPACE_MEMBERS.getRoute(policyID)));
                announceDone();
            }}
        />
    );
}
