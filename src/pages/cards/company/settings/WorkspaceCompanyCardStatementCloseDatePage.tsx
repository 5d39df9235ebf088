/*
 * Lets the workspace's feed statement close date be chosen, leaving the choice to the shared
 * chooser and returning to the feed settings when that reports it is done.
 */
import ROUTES from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {FeedCloseDateChooser} from '../StatementCloseDateChooser';

export default function WorkspaceCompanyCardStatementCloseDatePage() {
    const {policyID} = useWorkspace();
    return (
        <FeedCloseDateChooser
            policyID={policyID}
            onDone={() => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS.getRoute(policyID))}
        />
    );
}
