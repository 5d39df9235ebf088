import {TextPane} from '@src/components/workspaces/TextPane';
import {useLocalize} from '@src/hooks/useLocalize';
import {renamePolicyTagList} from '@src/libs/actions/workspaces';
import {escapeTagName, getCleanedTagName, getTagNameError} from '@src/libs/workspaces/PolicyUtils';
import {TAGS_FEATURE, useTags} from './useTags';

/** What members see beside their choice of a tag, such as "Project". */
export default function WorkspaceEditTagsPage() {
    const {translate} = useLocalize();
    const {policyID, lists, list, orderWeight, isMultiLevel, isLoading, routeTo} = useTags();
    const name = list?.name ?? '';
    const otherNames = lists.flatMap((other) => (other === list ? [] : escapeTagName(other.name)));
    return (
        <TextPane
            testID="WorkspaceEditTagsPage"
            title={translate('workspace.tags.customTagName')}
            featureName={TAGS_FEATURE}
            isLoading={isLoading}
            shouldBeBlocked={!list && !isLoading}
            backButtonRoute={isMultiLevel ? routeTo('TAG_LIST_VIEW', orderWeight) : routeTo('TAGS_SETTINGS')}
            value={getCleanedTagName(name)}
            getError={(text) => (text ? getTagNameError(text, otherNames) : 'common.error.fieldRequired')}
            // Unlike a tag's, the name of a list never stands in an expense, so its colons need no escape
            onSave={(text) => renamePolicyTagList(policyID, name, text)}
        />
    );
}
