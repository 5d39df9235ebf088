/*
 * Shows one tag with its switch, name, GL code and, if the workspace has rules enabled, its
 * approver. The tag and its actions come from useTags, which finds them from the address. Each
 * setting that can be changed leads to another pane, addressed by the order weight of the list and
 * the name of the tag.
 */
import {SettingRow} from '@src/components/lists/SettingRow';
import {Section} from '@src/components/screen/Section';
import type {codePanes} from '@src/constants/navigation/workspaceLists';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearPolicyTagErrors} from '@src/libs/actions/workspaces';
import {getCleanedTagName, getGLCode} from '@src/libs/workspaces/PolicyUtils';
import {EntryPane} from '@src/pages/workspace/entries/EntryPane';
import {getEntryFeedback} from '@src/pages/workspace/entries/getEntryFeedback';
import {ApprovalsHint} from '../ApprovalsHint';
import {useApproverSetting} from '../useApproverSetting';
import {useTags} from './useTags';

/** One tag of a workspace. */
export default function TagSettingsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {
        policyID,
        policy,
        listIndex,
        orderWeight,
        tagName,
        tag,
        actions,
        isMultiLevel,
        isDependent,
        isImported,
        frame,
        listRoute,
        routeTo,
    } = useTags();
    // Called even when rules are disabled, because React needs hooks to run in the same order on
    // each render. The result is used only in the rules section below.
    const approver = useApproverSetting(policy, 'tag', tagName, routeTo('TAG_APPROVER', orderWeight, tagName));
    // Spread into a setting to give it a route and its pending state. Where the condition in front
    // is false, the spread adds nothing and the row just shows its value.
    const rowOf = (field: string, pane: keyof typeof codePanes) => ({
        pendingAction: tag?.pendingFields?.[field],
        route: routeTo(pane, orderWeight, tagName),
    });
    // The GL code gets a route only with at most one distinct parent code. Codes A and A make a
    // set of size 1 and can be changed, A and B make 2 and cannot; absent codes make an empty set.
    // The name loses its route if the tag is imported or dependent.
    return (
        <EntryPane
            {...frame}
            testID="TagSettingsPage"
            title={getCleanedTagName(tagName)}
            backButtonRoute={isMultiLevel ? routeTo('TAG_LIST_VIEW', orderWeight) : listRoute}
            entryKey={tagName}
            actions={actions}
            feedback={getEntryFeedback(tag, () => clearPolicyTagErrors(policyID, tagName, listIndex))}
            status={{isOn: !!tag?.enabled, pendingAction: tag?.pendingFields?.enabled}}
            settings={[
                {
                    label: translate('common.name'),
                    value: getCleanedTagName(tagName),
                    ...(!isImported && !isDependent && rowOf('name', 'TAG_EDIT')),
                },
                {
                    label: translate('workspace.tags.glCode'),
                    value: getGLCode(tag),
                    // Several are changed by importing them anew
                    ...(new Set(tag?.parentCodes).size <= 1 && rowOf('GL Code', 'TAG_GL_CODE')),
                },
            ]}
        >
            {!!policy?.areRulesEnabled && (
                <Section title={translate('workspace.tags.tagRules')} hasLine style={[styles.mt3, styles.pb2]}>
                    <SettingRow {...approver} />
                    <ApprovalsHint policy={policy} />
                </Section>
            )}
        </EntryPane>
    );
}
