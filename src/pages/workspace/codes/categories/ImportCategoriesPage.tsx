/*
 * Starts the import of categories from a spreadsheet and leads on to the matching of columns,
 * unless an accounting connection blocks it.
 */
import {ImportSpreadsheet} from '@src/pages/workspace/spreadsheets/ImportSpreadsheet';
import {useCategories} from './useCategories';

/** Takes a file of categories. */
export default function ImportCategoriesPage() {
    const {isConnected, listRoute, routeTo} = useCategories();
    return <ImportSpreadsheet shouldBeBlocked={isConnected} backTo={listRoute} goTo={routeTo('CATEGORIES_IMPORTED')} />;
}
