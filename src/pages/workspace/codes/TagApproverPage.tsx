/*
 * Lets somebody be picked as the approver for the tag that useTags finds. The current approver
 * comes from the policy's rules, and a choice is saved under the tag's name before the page
 * returns to the tag's settings.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyTagApprover} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getApproverRule} from '@src/libs/workspaces/PolicyUtils';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {WorkspaceMembersSelectionList} from '@src/components/workspaces/WorkspaceMembersSelectionList';
import {useTags} from './useTags';

/** Chooses who approves the expenses with a tag. Choosing the same person again leaves it to the workspace. */
export default function TagApproverPage() {
    const {translate} = useLocalize();
    const {policyID, policy, list, tagName, tag} = useTags();
    // The route finds a list by its order weight; 0 merely fills the route while there is no list.
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_TAG_SETTINGS.getRoute(policyID, list?.orderWeight ?? 0, tagName));
    // The pane depends on the rules feature rather than the tags feature, in line with the tag's
    // settings, which show the approver row only where rules are enabled.
    return (
        <WorkspacePane
            testID="TagApproverPage"
            title={translate('workspace.tags.approverDescription')}
            featureName={CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED}
            shouldBeBlocked={!tag}
            onBackButtonPress={goBack}
        >
            <WorkspaceMembersSelectionList
                policy={policy}
                selectedApprover={getApproverRule(policy, 'tag', tagName)?.approver ?? ''}
                setApprover={(login) => {
                    // Saved by the tag's name alone, without the index of its list.
                    setPolicyTagApprover(policyID, tagName, login);
                    goBack();
                }}
            />
        </WorkspacePane>
    );
}
