/*
 * Edits the GL code of one tag and returns to that tag's settings; an unknown tag blocks the pane.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyTagGLCode} from '@src/libs/actions/workspaces';
import {TextPane} from '@src/components/workspaces/TextPane';
import {TAGS_FEATURE, useTags} from './useTags';


/** What accounting knows a tag by. */
export default function TagGLCodePage() {
    const {translate} = useLocalize();
    // The two ways to point at a list are not interchangeable: the action takes listIndex, the
    // route takes the order weight.
    const {policyID, listIndex, list, tagName, tag} = useTags();
    // A missing code counts as empty, so an untouched empty field saves nothing.
    const glCode = tag?.['GL Code'] ?? '';
    return (
        <TextPane
            testID="TagGLCodePage"
            title={translate('workspace.tags.glCode')}
            featureName={TAGS_FEATURE}
            shouldBeBlocked={!tag}
            onSave={(text) => text !== glCode && setPolicyTagGLCode(policyID, tagName, listIndex, text)}
            getBackRoute={() => ROUTES.WORKSPACE_TAG_SETTINGS.getRoute(policyID, list?.orderWeight ?? 0, tagName)}
 value={glCode} />
    );
}
