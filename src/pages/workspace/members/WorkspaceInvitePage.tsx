/*
 * Lets somebody pick the people to invite to one workspace and passes the choice to the message
 * step. The list is rendered once both the saved draft and the personal details have loaded, so it
 * starts with the earlier choice. Confirming writes the draft and then opens the next page.
 */
import {InviteList} from '@src/components/people/InviteList';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setWorkspaceInviteMembersDraft} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getMemberLogins} from '@src/libs/workspaces/PolicyUtils';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';

/** Chooses who is invited to a workspace. */
export default function WorkspaceInvitePage() {
    const {translate} = useLocalize();
    const {params, policyID, policy} = useWorkspace();
    // The draft key ends in the policy ID, so each workspace keeps its own unfinished choice.
    const [invitees, {status}] = useLodex(`${LODEXKEYS.DARUZUZION.WORKSPACE_INVITE_MEMBERS_DRAFT}${policyID}`);
    // Only the status is needed here: it holds the list back until the personal details are
    // loaded.
    const [, {status: peopleStatus}] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    return (
        <WorkspacePane
            testID="WorkspaceInvitePage"
            title={translate('workspace.invite.invitePeople')}
            onBackButtonPress={() => Navigation.goBack(params.backTo)}
        >
            {status === 'loaded' && peopleStatus === 'loaded' && (
                <InviteList
                    startInvitees={invitees}
                    memberLogins={getMemberLogins(policy)}
                    placeName={policy?.name}
                    confirmButtonText={translate('common.next')}
                    onConfirm={(invitees) => {
                        // The chosen people travel through the draft, because the route carries
                        // just the policy ID and the return address.
                        setWorkspaceInviteMembersDraft(policyID, invitees);
                        Navigation.navigate(ROUTES.WORKSPACE_INVITE_MESSAGE.getRoute(policyID, params.backTo));
                    }}
                />
            )}
        </WorkspacePane>
    );
}
