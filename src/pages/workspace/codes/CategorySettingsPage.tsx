/*
 * Fills the shared CodePane with one category: its texts, its routes and the actions bound to its
 * workspace and name. Two settings go in as children, the switch for required descriptions and the
 * row for the approver. CodePane decides when the actions run and asks before deleting, so this
 * page keeps no state of its own.
 */
import {SwitchRow} from '@src/components/lists/SwitchRow';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {
    clearCategoryErrors,
    deleteWorkspaceCategories,
    setPolicyCategoryDescriptionRequired,
    setWorkspaceCategoryEnabled,
} from '@src/libs/actions/workspaces';
import {getDecodedCategoryName, isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import {ApproverRow} from './ApproverRow';
import {CodePane} from './CodePane';
import {categoryTexts} from './texts';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

/** One category of a workspace. */
export default function CategorySettingsPage() {
    const {translate} = useLocalize();
    // The stored category name is the key for the routes, the actions and the approver rule; only
    // the title gets the decoded form.
    const {policyID, policy, categories, categoryName, category, isConnected} = useCategories();
    // A category must stay only if the policy requires one and isLastEnabled holds for it, so
    // without that requirement even the last one can be disabled or deleted. The actions for
    // enabling and deleting take several names, hence the arrays of one.
    return (
        <CodePane
            testID="CategorySettingsPage"
            texts={categoryTexts}
            featureName={CATEGORIES_FEATURE}
            code={category}
            shownName={getDecodedCategoryName(categoryName)}
            mustStay={!!policy?.requiresCategory && isLastEnabled(categories, [categoryName])}
            isConnected={isConnected}
            nameRoute={ROUTES.WORKSPACE_CATEGORY_EDIT.getRoute(policyID, categoryName)}
            glCodeRoute={ROUTES.WORKSPACE_CATEGORY_GL_CODE.getRoute(policyID, categoryName)}
            backRoute={ROUTES.WORKSPACE_CATEGORIES.getRoute(policyID)}
            onSetEnabled={(isEnabled) => setWorkspaceCategoryEnabled(policyID, [categoryName], isEnabled)}
            onDelete={() => deleteWorkspaceCategories(policyID, [categoryName])}
            onDismissError={() => clearCategoryErrors(policyID, categoryName)}
        >
            <SwitchRow
                label={translate('workspace.rules.categoryRules.requireDescription')}
                isOn={!!category?.areCommentsRequired}
                pendingAction={category?.pendingFields?.areCommentsRequired}
                onToggle={(isOn) => setPolicyCategoryDescriptionRequired(policyID, categoryName, isOn)}
            />
            <ApproverRow
                policy={policy}
                field="category"
                value={categoryName}
                route={ROUTES.WORKSPACE_CATEGORY_APPROVER.getRoute(policyID, categoryName)}
            />
        </CodePane>
    );
}
