/*
 * Offers the switch that makes a category compulsory for the whole workspace, reading and writing
 * the policy rather than any single category.
 */
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearPolicyErrorField, setWorkspaceRequiresCategory} from '@src/libs/actions/workspaces';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {categoryTexts} from './texts';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

/** What holds for all categories of a workspace. */
export default function WorkspaceCategoriesSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useCategories();
    // The switch shows requiresCategory from the policy and keeps no copy, so it follows whatever
    // the action writes there. The pending state and the error belong to that same field, and
    // closing the error clears only this field's error.
    return (
        <WorkspacePane
            testID="WorkspaceCategoriesSettingsPage"
            title={translate('workspace.common.settings')}
            featureName={CATEGORIES_FEATURE}
        >
            <SwitchRow
                label={translate(categoryTexts.isRequired)}
                isOn={!!policy?.requiresCategory}
                pendingAction={policy?.pendingFields?.requiresCategory}
                errors={policy?.errorFields?.requiresCategory}
                onClose={() => clearPolicyErrorField(policyID, 'requiresCategory')}
                onToggle={(isOn) => setWorkspaceRequiresCategory(policyID, isOn)}
            />
        </WorkspacePane>
    );
}
