/*
 * Serves both adding and renaming a category, told apart by whether useCategories gives a category
 * name. The name error, the title, the action on saving and the way back all follow from that one
 * test.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {createPolicyCategory, renamePolicyCategory} from '@src/libs/actions/workspaces';
import {getCategoryNameError, getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import {TextPane} from '@src/components/workspaces/TextPane';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';


/** Names a new category, or one that the address names. */
export default function CategoryNamePage() {
    const {translate} = useLocalize();
    const {policyID, categories, categoryName, category} = useCategories();
    // The field shows the decoded name, while routes and actions keep using the name as stored.
    const shownName = getDecodedCategoryName(categoryName);
    // Only a name without a category blocks the pane, since a new category has neither. With a
    // text, the way back leads to the list, because the settings route here is built from the old
    // name.
    return (
        <TextPane
            testID="CategoryNamePage"
            title={translate(categoryName ? 'workspace.categories.editCategory' : 'workspace.categories.addCategory')}
            featureName={CATEGORIES_FEATURE}
            shouldBeBlocked={!!categoryName && !category}
            getError={(text) => getCategoryNameError(text, categories, categoryName)}
            onSave={(text) => {
                if (!categoryName) {
                    createPolicyCategory(policyID, text);
                } else if (text !== shownName) {
                    // The text is compared with the decoded name, because that is what the field
                    // started with; comparing it with the stored name could take an untouched
                    // field for a change.
                    renamePolicyCategory(policyID, categoryName, text);
                }
            }}
            getBackRoute={(text) =>
                categoryName && !text
                    ? ROUTES.WORKSPACE_CATEGORY_SETTINGS.getRoute(policyID, categoryName)
                    : ROUTES.WORKSPACE_CATEGORIES.getRoute(policyID)
            }
label={translate('common.name')} value={shownName} />
    );
}
