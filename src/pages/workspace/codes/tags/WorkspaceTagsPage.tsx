/*
 * Chooses between two views of the tags: a table of lists when there are several, otherwise the
 * tags of the one list. Both get the same menu, pane form and way back.
 */
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearPolicyTagListErrors} from '@src/libs/actions/workspaces';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {getRowMarks} from '@src/pages/workspace/entries/getRowMarks';
import {useListMenu} from '@src/pages/workspace/entries/useListMenu';
import {TagListsPage} from './TagListsPage';
import {TagsTable} from './TagsTable';
import {useTags} from './useTags';

/** The tags that expenses can carry beside their category; where these come in several levels, the levels. */
export default function WorkspaceTagsPage() {
    const styles = useThemeStyles();
    const {policyID, list, tags, isMultiLevel, isConnected, download, routeTo, isOverExpense, backTo} = useTags();
    // With isOverExpense set, import skips the options page and is offered for a single list only.
    const importRoute = isOverExpense ? !isMultiLevel && routeTo('TAGS_IMPORT') : ROUTES.WORKSPACE_TAGS_IMPORT_OPTIONS.getRoute(policyID);
    // A false entry stands for something not on offer: import beside an accounting connection, or
    // download without tags.
    const moreItems = useListMenu({
        settingsRoute: routeTo('TAGS_SETTINGS'),
        importRoute: !isConnected && importRoute,
        download: !isEmptyObject(tags) && download,
    });
    const frame = {moreItems, isPane: isOverExpense, backButtonRoute: backTo};
    // Errors of the single list itself are shown within its table, and 0 is the index of that
    // list.
    return isMultiLevel ? (
        <TagListsPage {...frame} />
    ) : (
        <TagsTable {...frame} testID="WorkspaceTagsPage">
            <OfflineWithFeedback
                errors={list && getRowMarks(list).errors}
                errorRowStyles={[styles.ph5, styles.pv2]}
                onClose={() => clearPolicyTagListErrors(policyID, 0)}
            />
        </TagsTable>
    );
}
