/*
 * Draws a select-all checkbox and, beside it, either the caller's header or a pressable label. It
 * keeps no selection state: the parent says whether all or some rows are selected, and the
 * checkbox and the label both report a press through the same callback.
 */
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Checkbox} from '@src/components/controls/Checkbox';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface ListHeaderProps {
    allSelected: boolean;
    /**
     * Puts the checkbox in its indeterminate state. It is passed on next to allSelected without
     * comparing the two, so the parent keeps them consistent.
     */
    someSelected: boolean;
    /** No row can be selected. */
    isDisabled: boolean;
    /**
     * Its type has no argument for selecting or clearing, so the parent decides that from its own
     * selection.
     */
    onSelectAll: () => void;
    /**
     * Replaces the label, which leaves the checkbox as the only select-all control.
     */
    customListHeader?: ReactNode;
    /**
     * Cancels the mouse-down on the label, so that the focus stays where it was, for example in a
     * text field, while the press still counts. The checkbox does not get this setting.
     */
    shouldPreventDefaultFocusOnSelectRow?: boolean;
}

/** The line above the rows with the checkbox for all of them. */
export function ListHeader({
    allSelected,
    someSelected,
    isDisabled,
    onSelectAll,
    customListHeader,
    shouldPreventDefaultFocusOnSelectRow = false,
}: ListHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View
            style={[
                styles.userSelectNone,
                styles.selectionListStickyHeader,
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap3,
                customListHeader ? [styles.mh5, styles.borderBottom] : styles.ph5,
                styles.pv2,
            ]}
        >
            <Checkbox
                accessibilityLabel={translate('workspace.people.selectAll')}
                isChecked={allSelected}
                isIndeterminate={someSelected}
                disabled={isDisabled}
                style={{marginHorizontal: -2}}
                onPress={onSelectAll}
            />
            {customListHeader ? (
                <View style={styles.flex1}>{customListHeader}</View>
            ) : (
                <BasePressable
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('workspace.people.selectAll')}
                    // The checkbox beside it says the same to keys and screen readers
                    accessible={false}
                    disabled={isDisabled}
                    dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
                    onPress={onSelectAll}
                    onMouseDown={(event) => shouldPreventDefaultFocusOnSelectRow && event.preventDefault()}
                >
                    <Text style={styles.textStrong}>{translate('workspace.people.selectAll')}</Text>
                </BasePressable>
            )}
        </View>
    );
}
