/*
 * Gathers the settings that apply to the tags as a whole: the name of a single list, whether a tag
 * is required and whether billable expenses are tracked. Their state is read from the policy and
 * the list, and each switch writes through an action of its own.
 */
import {SettingsList} from '@src/components/lists/SettingsList';
import type {Settings} from '@src/components/lists/SettingsList';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {useLocalize} from '@src/hooks/useLocalize';
import {
    clearPolicyTagListErrors,
    disableWorkspaceBillableExpenses,
    setPolicyBillableMode,
    setPolicyRequiresTag,
} from '@src/libs/actions/workspaces';
import {getCleanedTagName, hasEnabledOptions} from '@src/libs/workspaces/PolicyUtils';
import {useFieldMarks} from '@src/pages/workspace/entries/useFieldMarks';
import {tagTexts} from '../texts';
import {TAGS_FEATURE, useTags} from './useTags';

/** What holds for all tags of a workspace. */
export default function WorkspaceTagsSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, policy, lists, list, isMultiLevel, listRoute, routeTo} = useTags();
    const marksOf = useFieldMarks(policy);
    // With several lists the first entry is false, and without a list it is undefined, so the name
    // is offered only for a single list.
    const settings: Settings = [
        !isMultiLevel &&
            list && {
                label: translate('workspace.tags.customTagName'),
                value: getCleanedTagName(list.name),
                route: routeTo('TAGS_EDIT', list.orderWeight),
                pendingAction: list.pendingAction,
                errors: list.errors,
                // This entry exists only for a single list, whose index is 0.
                onClose: () => clearPolicyTagListErrors(policyID, 0),
            },
        {
            ...marksOf('requiresTag'),
            label: translate(tagTexts.isRequired),
            isOn: !!policy?.requiresTag,
            disabled: !policy?.requiresTag && !lists.some(({tags}) => hasEnabledOptions(tags)),
            // The switch is locked only while it is off and no list has an enabled tag. If a tag
            // is already required, it can be turned off even without enabled tags.
            onToggle: (isOn: boolean) => setPolicyRequiresTag(policyID, isOn),
        },
        {
            ...marksOf('defaultBillable', 'disabledFields'),
            label: translate('workspace.tags.trackBillable'),
            isOn: policy?.disabledFields?.defaultBillable === false,
            // The stored flag says disabled, so the switch shows its inverse: only an explicit
            // false counts as on, a missing value as off. Turning it on passes the present
            // defaultBillable, or false if there is none.
            onToggle: (isOn: boolean) =>
                isOn ? setPolicyBillableMode(policyID, !!policy?.defaultBillable) : disableWorkspaceBillableExpenses(policyID),
        },
    ];
    return (
        <WorkspacePane
            testID="WorkspaceTagsSettingsPage"
            title={translate('workspace.common.settings')}
            featureName={TAGS_FEATURE}
            backButtonRoute={listRoute}
            shouldUseScrollView
        >
            <SettingsList settings={settings} />
        </WorkspacePane>
    );
}
