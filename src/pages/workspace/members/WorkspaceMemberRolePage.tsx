/*
 * Offers the roles for one member and saves the one picked. The page is blocked when there is no
 * such member, or when the member is the owner or the viewer, so the limits of the details page
 * also hold for someone who comes by address. Picking a row saves if needed and always goes back.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {getRoleRows} from '@src/components/workspaces/getRoleRows';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {updateWorkspaceMembersRole} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCurrentUserEmail} from '@src/libs/reports/ReportUtils';
import {useMember} from './useMember';

/** Says what a member may do in the workspace. */
function WorkspaceMemberRolePage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, accountID, login, member} = useMember();
    // The pane's back button and a finished choice share this exit to the member's details.
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policyID, accountID));
    return (
        <WorkspacePane
            testID="WorkspaceMemberRolePage"
            title={translate('common.role')}
            shouldBeBlocked={!member || login === policy?.owner || login === consult(getCurrentUserEmail)}
            onBackButtonPress={goBack}
        >
            <SelectionList
                data={getRoleRows(translate, member?.role)}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={member?.role}
                isAlternateTextMultilineSupported
                shouldSingleExecuteRowSelect
                onSelectRow={({role}) => {
                    // Picking the current role again only closes the page, without sending an
                    // update.
                    if (role !== member?.role) {
                        // Logins and account IDs are parallel arrays: the same index means the
                        // same member, here the single one at 0.
                        updateWorkspaceMembersRole(policyID, [login], [accountID], role);
                    }
                    goBack();
                }}
            />
        </WorkspacePane>
    );
}

/**
 * The page is exported inside the account guard, so the route can't render it without that
 * wrapper.
 */
export default withAccountGuard(WorkspaceMemberRolePage);
