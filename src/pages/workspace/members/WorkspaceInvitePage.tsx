import {InviteList} from '@src/components/people/InviteList';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setWorkspaceInviteMembersDraft} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';

/** Chooses who is invited to a workspace. */
export default function WorkspaceInvitePage() {
    const {translate} = useLocalize();
    const {params, policyID, policy} = useWorkspace();
    return (
        <WorkspacePane
            testID="WorkspaceInvitePage"
            title={translate('workspace.invite.invitePeople')}
            onBackButtonPress={() => Navigation.goBack(params.backTo)}
        >
            <InviteList
                memberLogins={Object.keys(policy?.employeeList ?? {})}
                confirmButtonText={translate('common.next')}
                onConfirm={(invitees) => {
                    setWorkspaceInviteMembersDraft(policyID, invitees);
                    Navigation.navigate(ROUTES.WORKSPACE_INVITE_MESSAGE.getRoute(policyID, params.backTo));
                }}
            />
        </WorkspacePane>
    );
}
