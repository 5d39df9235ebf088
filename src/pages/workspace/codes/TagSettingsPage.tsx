/*
 * Fills the shared CodePane with one tag: its texts, its routes and the actions bound to its
 * workspace and list. The approver row is added only where the workspace has rules enabled. What
 * can be changed, and where the back button leads, depends on whether the workspace has a single
 * list.
 */
import ROUTES from '@src/constants/ROUTES';
import {clearPolicyTagErrors, deletePolicyTags, setWorkspaceTagEnabled} from '@src/libs/actions/workspaces';
import {getCleanedTagName, isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import {ApproverRow} from './ApproverRow';
import {CodePane} from './CodePane';
import {tagTexts} from './texts';
import {TAGS_FEATURE, useTags} from './useTags';

/** One tag of a workspace. */
export default function TagSettingsPage() {
    const {policyID, policy, lists, listIndex, list, tags, tagName, tag, isConnected} = useTags();
    const orderWeight = list?.orderWeight ?? 0;
    // With one list, the back button leads to the tags page; with several, to the list that the
    // tag belongs to.
    const isAlone = lists.length === 1;
    // Passing isConnected for several lists as well locks the name and hides deletion there.
    // Deleting is therefore offered only with a single list, and its action gets no list index,
    // while enabling and dismissing errors do.
    return (
        <CodePane
            testID="TagSettingsPage"
            texts={tagTexts}
            featureName={TAGS_FEATURE}
            code={tag}
            shownName={getCleanedTagName(tagName)}
            mustStay={!!policy?.requiresTag && isLastEnabled(tags, [tagName])}
            isConnected={isConnected || !isAlone}
            nameRoute={ROUTES.WORKSPACE_TAG_EDIT.getRoute(policyID, orderWeight, tagName)}
            glCodeRoute={ROUTES.WORKSPACE_TAG_GL_CODE.getRoute(policyID, orderWeight, tagName)}
            backRoute={isAlone ? ROUTES.WORKSPACE_TAGS.getRoute(policyID) : ROUTES.WORKSPACE_TAG_LIST_VIEW.getRoute(policyID, orderWeight)}
            onSetEnabled={(isEnabled) => setWorkspaceTagEnabled(policyID, [tagName], isEnabled, listIndex)}
            onDelete={() => deletePolicyTags(policyID, [tagName])}
            onDismissError={() => clearPolicyTagErrors(policyID, tagName, listIndex)}
        >
            {!!policy?.areRulesEnabled && (
                <ApproverRow
                    policy={policy}
                    field="tag"
                    value={tagName}
                    route={ROUTES.WORKSPACE_TAG_APPROVER.getRoute(policyID, orderWeight, tagName)}
                />
            )}
        </CodePane>
    );
}
