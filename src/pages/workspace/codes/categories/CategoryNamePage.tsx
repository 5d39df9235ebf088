/*
 * Serves both for adding a category and for renaming one, depending on whether the address names a
 * category. The two panes share their label, test ID and name check, and differ in what blocks
 * them, what they save and where they lead back to.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import {useLocalize} from '@src/hooks/useLocalize';
import {createPolicyCategory, renamePolicyCategory} from '@src/libs/actions/workspaces';
import {getCategoryNameError} from '@src/libs/workspaces/PolicyUtils';
import {useCategories} from './useCategories';

/** Names a new category, or one that the address names. */
export default function CategoryNamePage() {
    const {translate} = useLocalize();
    const {policyID, categories, categoryName, shownName, isConnected, frame, listRoute, routeTo} = useCategories();
    // Tells a real rename from an empty or unchanged text. With "Travel" shown, "Travel" gives
    // false, so nothing is saved and the way back keeps the old name; "Trips" gives true, so the
    // way back already uses "Trips".
    const isNewName = (text: string | undefined): text is string => !!text && text !== shownName;
    const pane = {
        ...frame,
        testID: 'CategoryNamePage',
        label: translate('common.name'),
        getError: (text: string) => getCategoryNameError(text, categories, categoryName),
    };
    // The props after the spread replace those of the frame. This matters for a new category,
    // since the frame blocks whenever no category is found.
    return categoryName ? (
        <TextPane
            {...pane}
            title={translate('workspace.categories.editCategory')}
            shouldBeBlocked={frame.shouldBeBlocked || isConnected}
            value={shownName}
            onSave={(text) => isNewName(text) && renamePolicyCategory(policyID, categoryName, text)}
            getBackRoute={(text) => routeTo('CATEGORY_SETTINGS', isNewName(text) ? text : categoryName)}
            isRenaming
        />
    ) : (
        <TextPane
            {...pane}
            title={translate('workspace.categories.addCategory')}
            isCreating
            shouldBeBlocked={isConnected}
            backButtonRoute={listRoute}
            onSave={(text) => createPolicyCategory(policyID, text)}
        />
    );
}
