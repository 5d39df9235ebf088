import ROUTES from '@src/constants/ROUTES';
import {setWorkspaceInviteMembersDraft, setWorkspaceInviteRoleDraft} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';

/** Begins an invitation with nobody chosen. The last message is offered again. */
export function openInvitation(policyID: string) {
    setWorkspaceInviteMembersDraft(policyID, null);
    setWorkspaceInviteRoleDraft(policyID, null);
    Navigation.navigate(ROUTES.WORKSPACE_INVITE.getRoute(policyID, Navigation.getActiveRouteWithoutParams()));
}
