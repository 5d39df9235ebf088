/*
 * Opens the spreadsheet chooser for the current workspace, with the member list as the way back
 * and the route of the imported members as the next step.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import ROUTES from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {ImportSpreadsheet} from './ImportSpreadsheet';

/** Takes a file of people who are to be members. */
function ImportMembersPage() {
    const {policyID} = useWorkspace();
    return (
        <ImportSpreadsheet
            backTo={ROUTES.WORKSPACE_MEMBERS.getRoute(policyID)}
            goTo={ROUTES.WORKSPACE_MEMBERS_IMPORTED.getRoute(policyID)}
        />
    );
}

export default withAccountGuard(ImportMembersPage);
