/*
 * Lets somebody be picked as the approver of the category that useCategories finds. The current
 * approver is read from the policy's rules, a choice goes to the action under the category's name,
 * and the page then returns to the category's settings. Without a matching category the pane is
 * blocked.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyCategoryApprover} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getApproverRule} from '@src/libs/workspaces/PolicyUtils';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {WorkspaceMembersSelectionList} from '@src/components/workspaces/WorkspaceMembersSelectionList';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

/** Chooses who approves the expenses of a category. Choosing the same person again leaves it to the workspace. */
export default function CategoryApproverPage() {
    const {translate} = useLocalize();
    const {policyID, policy, categoryName, category} = useCategories();
    // Shared by the back button and the choice of an approver, so both ways out end at the
    // settings of the same category.
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_CATEGORY_SETTINGS.getRoute(policyID, categoryName));
    return (
        <WorkspacePane
            testID="CategoryApproverPage"
            title={translate('workspace.rules.categoryRules.approver')}
            featureName={CATEGORIES_FEATURE}
            shouldBeBlocked={!category}
            onBackButtonPress={goBack}
        >
            <WorkspaceMembersSelectionList
                policy={policy}
                selectedApprover={getApproverRule(policy, 'category', categoryName)?.approver ?? ''}
                setApprover={(login) => {
                    // The login is handed on as the list gives it; nothing here compares it with
                    // the approver already selected.
                    setPolicyCategoryApprover(policyID, categoryName, login);
                    goBack();
                }}
            />
        </WorkspacePane>
    );
}
