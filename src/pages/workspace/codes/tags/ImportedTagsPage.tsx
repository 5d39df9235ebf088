/*
 * Lets the columns of the stored sheet be given roles, turns the rows into tags and sends them as
 * one list. The pane calls send with the rows, and send waits for consent to any loss before it
 * converts and imports them.
 */
import {MarkdownMessage} from '@src/components/reports/MarkdownMessage';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {importPolicyTags} from '@src/libs/actions/workspaces';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {getCleanedTagName, getTagNameError} from '@src/libs/workspaces/PolicyUtils';
import type {SheetRow} from '@src/libs/workspaces/SpreadsheetUtils';
import {ImportedColumnsPane} from '@src/pages/workspace/spreadsheets/ImportedColumnsPane';
import {getCodeRoles, toImportedCodes} from '../codeColumns';
import {useTagLossWarning} from './useTagLossWarning';
import {TAGS_FEATURE, useTags} from './useTags';

/** Turns the columns of a sheet into one list of tags, which takes the place of several. */
export default function ImportedTagsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, tags, isMultiLevel, isConnected, listRoute, routeTo} = useTags();
    // The selector hands over the length of the data alone, not the sheet, and the count is 0
    // while there is no sheet.
    const [columnCount = 0] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET, {selector: (sheet) => sheet?.data?.length});
    const mayGoOn = useTagLossWarning();
    const send = async (rows: SheetRow[]) => {
        // False says that the result has a single level. If the workspace has at most one list,
        // this resolves to true without a question.
        if (!(await mayGoOn(false))) {
            return false;
        }
        // With several lists, tags holds just one of them and all are being replaced, so the
        // conversion gets an empty object instead.
        importPolicyTags(policyID, toImportedCodes(rows, isMultiLevel ? {} : tags, getCleanedTagName));
        return true;
    };
    // The name check gets an empty list of taken names, so a sheet may repeat the names of present
    // tags.
    return (
        <ImportedColumnsPane
            testID="ImportedTagsPage"
            title={translate('workspace.tags.importTags')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={isConnected}
            backButtonRoute={routeTo('TAGS_IMPORT')}
            listRoute={listRoute}
            customHeaderText={
                <MarkdownMessage
                    text={translate('workspace.tags.importedTagsMessage', {columnCounts: String(columnCount)})}
                    style={styles.textSupporting}
                />
            }
            columnRoles={getCodeRoles(translate, (name) => getTagNameError(name, []))}
            onImport={send}
        />
    );
}
