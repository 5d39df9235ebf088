/*
 * Lets the user match the columns of a sheet to the parts of a category, then imports the rows.
 * getCodeRoles says what a column may hold, and toImportedCodes merges the rows with the
 * categories already there.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {importPolicyCategories} from '@src/libs/actions/workspaces';
import {getCategoryNameError, getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import {ImportedColumnsPane} from '@src/pages/workspace/spreadsheets/ImportedColumnsPane';
import {getCodeRoles, toImportedCodes} from '../codeColumns';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

/** Turns the columns of a sheet into categories. */
export default function ImportedCategoriesPage() {
    const {translate} = useLocalize();
    const {policyID, categories, isConnected, listRoute, routeTo} = useCategories();
    // The name check gets no categories, so a name that is already there is not refused as a
    // duplicate; toImportedCodes matches it to the stored one.
    return (
        <ImportedColumnsPane
            testID="ImportedCategoriesPage"
            title={translate('workspace.categories.importCategories')}
            featureName={CATEGORIES_FEATURE}
            shouldBeBlocked={isConnected}
            backButtonRoute={routeTo('CATEGORIES_IMPORT')}
            listRoute={listRoute}
            learnMoreLink={CONST.IMPORT_SPREADSHEET.CATEGORIES_ARTICLE_LINK}
            columnRoles={getCodeRoles(translate, (name) => getCategoryNameError(name, undefined))}
            onImport={(rows) => {
                // Rows are matched by decoded name, the form in which users see it.
                importPolicyCategories(policyID, toImportedCodes(rows, categories, getDecodedCategoryName));
                return true;
            }}
        />
    );
}
