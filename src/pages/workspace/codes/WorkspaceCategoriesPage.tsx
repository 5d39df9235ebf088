/*
 * Hands the categories of a workspace to CodesPage, together with the texts for categories and
 * actions bound to the workspace's ID. Only the display uses the decoded names; routes and actions
 * work with the stored ones.
 */
import ROUTES from '@src/constants/ROUTES';
import {clearCategoryErrors, deleteWorkspaceCategories, setWorkspaceCategoryEnabled} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import {CodesPage} from './CodesPage';
import {categoryTexts} from './texts';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

/** What members choose from whenever they add an expense. */
export default function WorkspaceCategoriesPage() {
    const {policyID, policy, categories, isConnected} = useCategories();
    // CodesPage gives the key of the record back when an error is dismissed, so
    // clearCategoryErrors gets the stored name. The decoder is passed as a plain function, because
    // CodesPage calls it for every name before sorting. A policy that is undefined counts as not
    // requiring a category.
    return (
        <CodesPage
            testID="WorkspaceCategoriesPage"
            texts={categoryTexts}
            featureName={CATEGORIES_FEATURE}
            codes={categories}
            getShownName={getDecodedCategoryName}
            isRequired={!!policy?.requiresCategory}
            isConnected={isConnected}
            onAdd={() => Navigation.navigate(ROUTES.WORKSPACE_CATEGORY_CREATE.getRoute(policyID))}
            onOpen={(name) => Navigation.navigate(ROUTES.WORKSPACE_CATEGORY_SETTINGS.getRoute(policyID, name))}
            onOpenSettings={() => Navigation.navigate(ROUTES.WORKSPACE_CATEGORIES_SETTINGS.getRoute(policyID))}
            onSetEnabled={(names, isEnabled) => setWorkspaceCategoryEnabled(policyID, names, isEnabled)}
            onDelete={(names) => deleteWorkspaceCategories(policyID, names)}
            onDismissError={(name) => clearCategoryErrors(policyID, name)}
        />
    );
}
