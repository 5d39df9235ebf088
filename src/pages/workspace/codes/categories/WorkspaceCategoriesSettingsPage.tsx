/*
 * Sets whether expenses need a category, and which category each merchant group gets by default.
 * The rows of the groups share one selector modal, so local state holds which group it is for and
 * whether it is open. A pick is written to the policy, and the row shows it once the policy has
 * changed.
 */
import {upperFirst} from 'es-toolkit';
import {useState} from 'react';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {Section} from '@src/components/screen/Section';
import {CategorySelectorModal} from '@src/components/workspaces/CategorySelector';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {setWorkspaceDefaultSpendCategory, setWorkspaceRequiresCategory} from '@src/libs/actions/workspaces';
import {getDecodedCategoryName, hasEnabledOptions} from '@src/libs/workspaces/PolicyUtils';
import {useFieldMarks} from '@src/pages/workspace/entries/useFieldMarks';
import {categoryTexts} from '../texts';
import {CATEGORIES_FEATURE, useCategories} from './useCategories';

/** What holds for all categories of a workspace, and the category that each group of merchants gets. */
export default function WorkspaceCategoriesSettingsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policy, categories, listRoute} = useCategories();
    const marksOf = useFieldMarks(policy);
    // The group stays while its pane closes
    const [{groupID, isOpen}, setChoice] = useState({groupID: '', isOpen: false});
    const close = () => setChoice({groupID, isOpen: false});
    // Drops a group with an empty ID, which would be the same as the initial state, where no group
    // has been chosen.
    const groups = Object.entries(policy?.mccGroup ?? {}).filter(([id]) => !!id);
    // Read from the policy and not kept in state, so it follows changes to the policy while the
    // modal is open. It is undefined until a group is chosen.
    const current = policy?.mccGroup?.[groupID]?.category;
    const hasChoice = hasEnabledOptions(categories);
    // Without an enabled category the requirement cannot be turned on, as there would be nothing
    // to choose. If it is already on, the switch stays usable so that it can be turned off. The
    // groups are left out in that case too, since their selector would have nothing to offer.
    return (
        <WorkspacePane
            testID="WorkspaceCategoriesSettingsPage"
            title={translate('workspace.common.settings')}
            featureName={CATEGORIES_FEATURE}
            backButtonRoute={listRoute}
            shouldUseScrollView
        >
            <SwitchRow
                {...marksOf('requiresCategory')}
                label={translate(categoryTexts.isRequired)}
                isOn={!!policy?.requiresCategory}
                disabled={!hasChoice && !policy?.requiresCategory}
                onToggle={(isOn) => setWorkspaceRequiresCategory(policyID, isOn)}
            />
            {groups.length > 0 && hasChoice && (
                <Section
                    title={translate('workspace.categories.defaultSpendCategories')}
                    subtitle={translate('workspace.categories.spendCategoriesDescription')}
                    hasLine
                    style={styles.mt3}
                >
                    {groups.map(([id, {category, pendingAction}]) => (
                        <SettingRow
                            key={id}
                            label={upperFirst(id)}
                            value={getDecodedCategoryName(category)}
                            pendingAction={pendingAction}
                            onPress={() => setChoice({groupID: id, isOpen: true})}
                        />
                    ))}
                </Section>
            )}
            <CategorySelectorModal
                policyID={policyID}
                isVisible={isOpen}
                label={upperFirst(groupID)}
                currentCategory={current}
                onClose={close}
                onCategorySelected={(category) => {
                    // Picking the category that the group already has writes nothing, but still
                    // closes the modal.
                    if (category !== current) {
                        setWorkspaceDefaultSpendCategory(policyID, groupID, category);
                    }
                    close();
                }}
            />
        </WorkspacePane>
    );
}
