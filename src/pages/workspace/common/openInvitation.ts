/*
 * Resets the invitation drafts of a workspace, then opens the invite page.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {setWorkspaceInviteMembersDraft, setWorkspaceInviteRoleDraft} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';

/** Begins an invitation with nobody chosen. The last message is offered again. */
export function openInvitation(policyID: string) {
    // Clearing comes before navigating, so that the page doesn't open with members or a role left
    // from an invitation that was abandoned.
    setWorkspaceInviteMembersDraft(policyID, null);
    setWorkspaceInviteRoleDraft(policyID, null);
    clearDraftValues(LODEXKEYS.FORMS.WORKSPACE_INVITE_MESSAGE_FORM);
    Navigation.navigate(ROUTES.WORKSPACE_INVITE.getRoute(policyID, Navigation.getActiveRouteWithoutParams()));
}
