/*
 * Previews the columns of the stored spreadsheet and, on import, waits for useTagLossWarning
 * before handing the sheet to importMultiLevelTags. The answer goes back to the pane as the result
 * of send.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {importMultiLevelTags} from '@src/libs/actions/workspaces';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {ImportPane} from '@src/pages/workspace/spreadsheets/ImportPane';
import {ImportSpreadsheetColumns} from '@src/pages/workspace/spreadsheets/ImportSpreadsheetColumns';
import {useTagLossWarning} from './useTagLossWarning';
import {TAGS_FEATURE, useTags} from './useTags';

/** Shows a file of several levels of tags before it is sent. */
export default function ImportedMultiLevelTagsPage() {
    const {translate} = useLocalize();
    const {policyID, isConnected, listRoute} = useTags();
    const [sheet = {}] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET);
    const mayGoOn = useTagLossWarning();
    const send = async () => {
        // True says that the result will have levels; the warning compares this with what the
        // workspace has now.
        const isAgreed = await mayGoOn(true);
        if (isAgreed) {
            // The sheet is spread last, so its own settings win over these defaults: isGLAdjacent
            // true in the sheet is sent as true. The call is not awaited, so send reports the
            // consent and not the outcome of the import.
            void importMultiLevelTags(policyID, {
                containsHeader: true,
                isImportingIndependentMultiLevelTags: true,
                isGLAdjacent: false,
                ...sheet,
            });
        }
        return isAgreed;
    };
    return (
        <ImportPane
            testID="ImportedMultiLevelTagsPage"
            title={translate('workspace.tags.importTags')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={isConnected}
            backButtonRoute={ROUTES.WORKSPACE_MULTI_LEVEL_TAGS_IMPORT_SETTINGS.getRoute(policyID)}
            listRoute={listRoute}
            importFunction={send}
        >
            <ImportSpreadsheetColumns sheet={sheet} customHeaderText={translate('workspace.tags.importMultiLevelTagsSupportingText')} />
        </ImportPane>
    );
}
