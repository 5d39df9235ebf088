/*
 * Edits the GL code of one category in a text pane and returns to that category's settings. An
 * unknown category blocks the pane.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyCategoryGLCode} from '@src/libs/actions/workspaces';
import {TextPane} from '@src/components/workspaces/TextPane';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';


/** The account that a category's expenses are booked to. */
export default function CategoryGLCodePage() {
    const {translate} = useLocalize();
    const {policyID, categoryName, category} = useCategories();
    // A category without a code counts as having an empty one. An untouched empty field therefore
    // equals this value and writes nothing, while changing "40" to "41" calls the action.
    const glCode = category?.['GL Code'] ?? '';
    return (
        <TextPane
            testID="CategoryGLCodePage"
            title={translate('workspace.categories.glCode')}
            featureName={CATEGORIES_FEATURE}
            shouldBeBlocked={!category}
            onSave={(text) => text !== glCode && setPolicyCategoryGLCode(policyID, categoryName, text)}
            getBackRoute={() => ROUTES.WORKSPACE_CATEGORY_SETTINGS.getRoute(policyID, categoryName)}
 value={glCode} />
    );
}
