/*
 * Serves both adding and renaming a tag, told apart by whether useTags gives a tag name. The
 * title, the action on saving and the way back follow from that test.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {createPolicyTag, renamePolicyTag} from '@src/libs/actions/workspaces';
import {getCleanedTagName, getTagNameError} from '@src/libs/workspaces/PolicyUtils';
import {TextPane} from '@src/components/workspaces/TextPane';
import {TAGS_FEATURE, useTags} from './useTags';


/** Names a new tag, or one that the address names. */
export default function TagNamePage() {
    const {translate} = useLocalize();
    const {policyID, listIndex, list, tags, tagName, tag} = useTags();
    const shownName = getCleanedTagName(tagName);
    // The tag's own name is left out of the names to check against, so keeping it is no duplicate.
    // With a text, the way back leads to the tags page, because the settings route here is built
    // from the old name.
    return (
        <TextPane
            testID="TagNamePage"
            title={translate(tagName ? 'workspace.tags.editTag' : 'workspace.tags.addTag')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={!!tagName && !tag}
            getError={(text) =>
                getTagNameError(
                    text,
                    Object.keys(tags).filter((name) => name !== tagName),
                )
            }
            onSave={(text) => {
                if (!tagName) {
                    // Takes no list index, unlike the renaming below.
                    createPolicyTag(policyID, text);
                } else if (text !== shownName) {
                    // Reached only if the text differs from the cleaned name that the field
                    // started with.
                    renamePolicyTag(policyID, tagName, text, listIndex);
                }
            }}
            getBackRoute={(text) =>
                tagName && !text
                    ? ROUTES.WORKSPACE_TAG_SETTINGS.getRoute(policyID, list?.orderWeight ?? 0, tagName)
                    : ROUTES.WORKSPACE_TAGS.getRoute(policyID)
            }
label={translate('common.name')} value={shownName} />
    );
}
