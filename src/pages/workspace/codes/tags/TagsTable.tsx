/*
 * Fills the shared CodesPage with the tags of the addressed list and with the texts, routes and
 * actions for tags. Callers supply the frame and the children.
 */
import type {WorkspaceTableProps} from '@src/components/workspaces/WorkspaceTable';
import {clearPolicyTagErrors} from '@src/libs/actions/workspaces';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {CodesPage} from '../CodesPage';
import {tagTexts} from '../texts';
import {TAGS_FEATURE, useTags} from './useTags';

/** The tags of the list that the address names. */
export function TagsTable(
    table: Pick<WorkspaceTableProps<unknown>, 'testID' | 'isPane' | 'backButtonRoute' | 'shouldBeBlocked' | 'moreItems' | 'children'> & {
        title?: string;
    },
) {
    // No add route is given for imported tags or when there are several lists. The callbacks
    // receive raw names, which are the keys of tags, and errors are cleared with the list index
    // too, since the name alone does not tell the list.
    const {policyID, listIndex, orderWeight, tags, actions, isLoading, isImported, canAddAndDelete, routeTo} = useTags();
    return (
        <CodesPage
            {...table}
            {...{actions, isLoading, isImported}}
            texts={tagTexts}
            featureName={TAGS_FEATURE}
            codes={tags}
            getShownName={getCleanedTagName}
            addRoute={canAddAndDelete ? routeTo('TAG_CREATE') : undefined}
            getEntryRoute={(name) => routeTo('TAG_SETTINGS', orderWeight, name)}
            onDismissError={(name) => clearPolicyTagErrors(policyID, name, listIndex)}
        />
    );
}
