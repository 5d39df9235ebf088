/*
 * Serves both as the form for a new tag and as the form that renames one, depending on whether
 * useTags yields a tag name. Both forms share the name check and differ in who may use them, where
 * they lead back and which action saves.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import {useLocalize} from '@src/hooks/useLocalize';
import {createPolicyTag, renamePolicyTag} from '@src/libs/actions/workspaces';
import {escapeTagName, getCleanedTagName, getTakenEntries, getTagNameError} from '@src/libs/workspaces/PolicyUtils';
import {useTags} from './useTags';

/** Names a new tag, or one that the address names. */
export default function TagNamePage() {
    const {translate} = useLocalize();
    const {policyID, listIndex, orderWeight, tags, tagName, isImported, isDependent, canAddAndDelete, frame, listRoute, routeTo} =
        useTags();
    // These are the keys of the tags, not the cleaned names that are displayed.
    const otherNames = getTakenEntries(tags, tagName).map(([name]) => name);
    const pane = {
        ...frame,
        testID: 'TagNamePage',
        label: translate('common.name'),
        getError: (text: string) => getTagNameError(text, otherNames),
    };
    // After a rename the way back carries the new name in escaped form; without a text it keeps
    // the old one. Creating passes no list index, which suffices because canAddAndDelete is false
    // when there are several lists.
    return tagName ? (
        <TextPane
            {...pane}
            title={translate('workspace.tags.editTag')}
            shouldBeBlocked={frame.shouldBeBlocked || isImported || isDependent}
            value={getCleanedTagName(tagName)}
            onSave={(text) => renamePolicyTag(policyID, tagName, text, listIndex)}
            getBackRoute={(text) => routeTo('TAG_SETTINGS', orderWeight, text ? escapeTagName(text) : tagName)}
            isRenaming
        />
    ) : (
        <TextPane
            {...pane}
            title={translate('workspace.tags.addTag')}
            isCreating
            shouldBeBlocked={!canAddAndDelete}
            backButtonRoute={listRoute}
            onSave={(text) => createPolicyTag(policyID, text)}
        />
    );
}
