/*
 * Takes the upload of a tag spreadsheet and works out where the steps back and forward lead. A
 * stored sheet that is flagged as multi-level goes on to the settings of such an import, others go
 * straight to the imported columns.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLodex} from '@src/hooks/useLodex';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {ImportSpreadsheet} from '@src/pages/workspace/spreadsheets/ImportSpreadsheet';
import {useTags} from './useTags';

/** Takes a file of tags. */
export default function ImportTagsPage() {
    const {policyID, isConnected, isOverExpense, listRoute, routeTo} = useTags();
    const [sheet, {status}] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET);
    // With isOverExpense set the flag is ignored, so the import takes the single-level path
    // whatever the stored sheet says.
    const hasLevels = !isOverExpense && !!sheet?.isImportingMultiLevelTags;
    return (
        status !== 'loading' && (
            <ImportSpreadsheet
                shouldBeBlocked={isConnected}
                isImportingMultiLevelTags={hasLevels}
                backTo={isOverExpense ? listRoute : ROUTES.WORKSPACE_TAGS_IMPORT_OPTIONS.getRoute(policyID)}
                goTo={hasLevels ? ROUTES.WORKSPACE_MULTI_LEVEL_TAGS_IMPORT_SETTINGS.getRoute(policyID) : routeTo('TAGS_IMPORTED')}
            />
        )
    );
}
