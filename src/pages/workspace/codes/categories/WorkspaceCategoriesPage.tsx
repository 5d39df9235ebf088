/*
 * Lists the categories of a workspace through CodesPage, which gets its data, actions and routes
 * from useCategories. Opening an entry puts its name into the address, from which the settings
 * page reads it again.
 */
import {clearCategoryErrors, downloadCategoriesCSV} from '@src/libs/actions/workspaces';
import {getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {useListMenu} from '@src/pages/workspace/entries/useListMenu';
import {CodesPage} from '../CodesPage';
import {categoryTexts} from '../texts';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

/** What members choose from whenever they add an expense. */
export default function WorkspaceCategoriesPage() {
    const {policyID, categories, isConnected, isLoading, actions, routeTo, isOverExpense, backTo} = useCategories();
    // A false value stands for a menu item that does not apply: no import while an accounting
    // connection exists, and no download while there are no categories.
    const moreItems = useListMenu({
        settingsRoute: routeTo('CATEGORIES_SETTINGS'),
        importRoute: !isConnected && routeTo('CATEGORIES_IMPORT'),
        download: !isEmptyObject(categories) && downloadCategoriesCSV,
    });
    // Adding is withheld from a connected workspace by leaving out its route, while the settings
    // of each category stay reachable.
    return (
        <CodesPage
            {...{actions, moreItems, isLoading}}
            testID="WorkspaceCategoriesPage"
            texts={categoryTexts}
            isImported={isConnected}
            featureName={CATEGORIES_FEATURE}
            isPane={isOverExpense}
            backButtonRoute={backTo}
            codes={categories}
            getShownName={getDecodedCategoryName}
            addRoute={isConnected ? undefined : routeTo('CATEGORY_CREATE')}
            getEntryRoute={(name) => routeTo('CATEGORY_SETTINGS', name)}
            onDismissError={(name) => clearCategoryErrors(policyID, name)}
        />
    );
}
