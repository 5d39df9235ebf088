/*
 * Shows the settings that apply to the tags as a whole: whether a tag is required, and the name of
 * the tag list. Both are read from useTags on each render, and the component keeps no state of its
 * own. The switch writes straight through an action, while the name is changed on another page
 * that the row leads to.
 */
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearPolicyErrorField, setPolicyRequiresTag} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {tagTexts} from './texts';
import {TAGS_FEATURE, useTags} from './useTags';

/** What holds for all tags of a workspace. */
export default function WorkspaceTagsSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, policy, list} = useTags();
    // A requiresTag that is not set counts as off. Closing an error clears the one stored under
    // requiresTag, the same field that the row reads. The name row appears just where there is a
    // list, because its title, its pending state and the weight in its route all come from that
    // list.
    return (
        <WorkspacePane testID="WorkspaceTagsSettingsPage" title={translate('workspace.common.settings')} featureName={TAGS_FEATURE}>
            <SwitchRow
                label={translate(tagTexts.isRequired)}
                isOn={!!policy?.requiresTag}
                pendingAction={policy?.pendingFields?.requiresTag}
                errors={policy?.errorFields?.requiresTag}
                onClose={() => clearPolicyErrorField(policyID, 'requiresTag')}
                onToggle={(isOn) => setPolicyRequiresTag(policyID, isOn)}
            />
            {!!list && (
                <MenuItemWithTopDescription
                    description={translate('workspace.tags.customTagName')}
                    title={getCleanedTagName(list.name)}
                    pendingAction={list.pendingAction}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_TAG_LIST_NAME.getRoute(policyID, list.orderWeight))}
                />
            )}
        </WorkspacePane>
    );
}
