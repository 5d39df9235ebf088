/*
 * Wraps the sectioned list and decides what a long press on a row does. While selection mode is
 * off, the press stores the row and opens a bottom sheet, whose single entry turns the mode on and
 * reports that row. While the mode is on, the press acts as the row's checkbox. The mode itself is
 * read through a hook and lives outside this component; only the sheet's visibility and the
 * pressed row are kept here.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useHandleSelectionMode} from '@src/hooks/lists/useHandleSelectionMode';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMobileSelectionMode} from '@src/hooks/lists/useMobileSelectionMode';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {turnOnMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import {MenuItem} from '../MenuItem';
import {Modal} from '@src/components/layers/Modal';
import type {ListItem} from '../SelectionList';
import {SelectionListWithSections} from './SelectionListWithSections';
import type {SelectionListWithSectionsProps} from './types';

export interface SelectionListWithModalProps<Item extends ListItem> extends SelectionListWithSectionsProps<Item> {
    /** On a narrow window a long press offers to pick rows. */
    turnOnSelectionModeOnLongPress?: boolean;
    /**
     * Gets the row whose long press opened the sheet.
     */
    onTurnOnSelectionMode?: (item: Item | undefined) => void;
    /** For lists outside a screen of their own. */
    isScreenFocused?: boolean;
}

/** A list that has no room for checkboxes on a narrow window until somebody asks for them with a long press. */
export function SelectionListWithModal<Item extends ListItem>({
    turnOnSelectionModeOnLongPress = false,
    onTurnOnSelectionMode,
    onLongPressRow,
    isScreenFocused = false,
    ...props
}: SelectionListWithModalProps<Item>) {
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const hasNavigationFocus = useIsScreenFocused();
    const isSelectionModeOn = useMobileSelectionMode();
    const [isModalVisible, setIsModalVisible] = useState(false);
    const [pressedItem, setPressedItem] = useState<Item>();

    // These are read without being taken out of `props`, because the inner list needs them as
    // well.
    const {sections, selectedItems, isSelected, onCheckboxPress} = props;
    // Given keys win, even an empty array: with `selectedItems` as `[]`, a row's own `isSelected`
    // is not looked at. Without keys, only the first section is searched for selected rows.
    useHandleSelectionMode(selectedItems ?? (sections[0]?.data ?? []).filter((item) => isSelected?.(item) || item.isSelected));

    // Replaces the caller's `onLongPressRow` on the inner list. That handler is called only when
    // the sheet opens, not for a refused press or one that works the checkbox.
    const offerSelection = (item: Item) => {
        const canAct = turnOnSelectionModeOnLongPress && isSmallScreenWidth && (hasNavigationFocus || isScreenFocused);
        if (!canAct || item.isDisabled || item.isDisabledCheckbox) {
            return;
        }
        if (isSelectionModeOn) {
            onCheckboxPress?.(item);
            return;
        }
        // The choice in the sheet comes in a later render, so the row has to be kept in state
        // until then.
        setPressedItem(item);
        setIsModalVisible(true);
        onLongPressRow?.(item);
    };

    return (
        <>
            <SelectionListWithSections {...props} onLongPressRow={offerSelection} />
            <Modal
                isVisible={isModalVisible}
                type={CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED}
                onClose={() => setIsModalVisible(false)}
                shouldPreventScrollOnFocus
            >
                <MenuItem
                    title={translate('common.select')}
                    icon={icons['checkbox-outline']}
                    testID={CONST.SELECTION_LIST_WITH_MODAL_TEST_ID}
                    onPress={() => {
                        turnOnMobileSelectionMode();
                        setIsModalVisible(false);
                        onTurnOnSelectionMode?.(pressedItem);
                    }}
                />
            </Modal>
        </>
    );
}
