/*
 * Renames one tag list of a workspace and returns to the tags settings; the pane is blocked while
 * there is no such list.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {renamePolicyTagList} from '@src/libs/actions/workspaces';
import {escapeTagName, getCleanedTagName, getTagNameError} from '@src/libs/workspaces/PolicyUtils';
import {TextPane} from '@src/components/workspaces/TextPane';
import {TAGS_FEATURE, useTags} from './useTags';


/** What members see beside their choice of a tag, such as "Project". */
export default function WorkspaceEditTagsPage() {
    const {translate} = useLocalize();
    const {policyID, lists, list} = useTags();
    // The stored name, which tells the action which list to rename. The field shows its cleaned
    // form, and the typed text is escaped again on saving.
    const name = list?.name ?? '';
    const label = translate('workspace.tags.customTagName');
    // The list itself is left out by identity when the names are gathered, so its own name is no
    // duplicate.
    return (
        <TextPane
            testID="WorkspaceEditTagsPage"
            title={label}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={!list}
            getError={(text) =>
                getTagNameError(
                    text,
                    lists.flatMap((other) => (other === list ? [] : [other.name])),
                )
            }
            onSave={(text) => renamePolicyTagList(policyID, name, escapeTagName(text))}
            getBackRoute={() => ROUTES.WORKSPACE_TAGS_SETTINGS.getRoute(policyID)}
label={label} value={getCleanedTagName(name)} />
    );
}
