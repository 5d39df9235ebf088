/*
 * Offers the default category of a workspace's per-diem rates, a setting taken from the unit as a
 * whole and not from a single rate. The pane is blocked when the workspace has no categories and
 * counts as loading until the unit exists, which is also when the row first renders.
 */
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import {useLocalize} from '@src/hooks/useLocalize';
import {DefaultCategoryRow} from '../entries/DefaultCategoryRow';
import {useHasCategories} from '../entries/useHasCategories';
import {PER_DIEM_FEATURE, usePerDiem} from './usePerDiem';

/** What holds for all per-diem rates of a workspace. */
export default function WorkspacePerDiemSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, unit} = usePerDiem();
    const hasCategories = useHasCategories();
    return (
        <WorkspacePane
            testID="WorkspacePerDiemSettingsPage"
            title={translate('common.settings')}
            featureName={PER_DIEM_FEATURE}
            shouldBeBlocked={!hasCategories}
            isLoading={!unit}
        >
            {!!unit && <DefaultCategoryRow policyID={policyID} unit={unit} />}
        </WorkspacePane>
    );
}
