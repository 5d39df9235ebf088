/*
 * Offers the workspace's admins as a list of choices and stores the chosen login as the payer.
 * Without a bank account on the policy the screen is blocked, as there is nothing to pay from.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setWorkspacePayer} from '@src/libs/actions/workspaces';
import {useMemberChoices} from '../common/useMemberChoices';
import {WORKFLOWS_FEATURE} from './useWorkflows';

/** Which admin pays from the workspace's account. */
function WorkspaceWorkflowsPayerPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    // The choices cover members of other roles too, so they are narrowed to admins here. Before
    // the policy has loaded, the current value is undefined; afterwards it is the reimburser or,
    // if none is set, the owner.
    const admins = useMemberChoices(policy).filter(({role}) => role === CONST.POLICY.ROLE.ADMIN);
    return (
        <SettingChoiceScreen
            testID="WorkspaceWorkflowsPayerPage"
            title={translate('workflowsPayerPage.title')}
            featureName={WORKFLOWS_FEATURE}
            shouldBeBlocked={!policy?.achAccount?.bankAccountID}
            backButtonRoute={ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID)}
            choices={admins}
            value={policy?.achAccount?.reimburser ?? policy?.owner}
            onSelect={(login) => setWorkspacePayer(policyID, login)}
        />
    );
}

export default withAccountGuard(WorkspaceWorkflowsPayerPage);
