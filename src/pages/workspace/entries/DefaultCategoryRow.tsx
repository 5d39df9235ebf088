/*
 * Shows and changes the default category of one custom unit of a workspace. The row keeps just
 * whether its picker is open; the category itself is read from the unit, and a choice goes out
 * through an action that updates it.
 */
import {useState} from 'react';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {CategorySelector} from '@src/components/workspaces/CategorySelector';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyCustomUnitDefaultCategory} from '@src/libs/actions/workspaces';
import type {CustomUnit} from '@src/types/lodex/workspaces/Policy';
import {useFieldMarks} from './useFieldMarks';

/** The category that distance or per-diem expenses begin with. */
export function DefaultCategoryRow({policyID, unit}: {policyID: string; unit: CustomUnit}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isOpen, setIsOpen] = useState(false);
    // Marks are looked up by the unit's own ID, so a pending change or an error of another unit
    // doesn't show on this row.
    const marksOf = useFieldMarks(unit, 'customUnits', unit.customUnitID);
    // Picking the category that is already set sends nothing, which avoids a needless request.
    return (
        <OfflineWithFeedback {...marksOf('defaultCategory')} errorRowStyles={styles.ph5}>
            <CategorySelector
                policyID={policyID}
                label={translate('workspace.common.defaultCategory')}
                defaultValue={unit.defaultCategory}
                isPickerVisible={isOpen}
                showPickerModal={() => setIsOpen(true)}
                hidePickerModal={() => setIsOpen(false)}
                setNewCategory={(name) =>
                    name !== unit.defaultCategory && setPolicyCustomUnitDefaultCategory(policyID, unit.customUnitID, name)
                }
            />
        </OfflineWithFeedback>
    );
}
