/*
 * Renders a selection row that passes its props on to `SelectionRowBase` and `ListItemTexts`, and
 * adds a toggle button when several rows may be chosen.
 */
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {BasePressable} from '../Pressable';
import {SelectCircle} from '../SelectCircle';
import {ListItemTexts, SelectionRowBase} from '../SelectionList';
import type {ListItem, ListItemProps} from '../SelectionList';

/** A row with a text and, where several may be chosen, a round mark. */
export function SelectableListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const styles = useThemeStyles();
    // `isDisabled` of the row only disables the button, whereas `isDisabled` on the item itself
    // removes it altogether.
    const {item, isFocused, isDisabled, canSelectMultiple = false, onSelectRow, onCheckboxPress} = props;
    // The overrides stand after the spread props, or the caller's values would replace them.
    // Titles are bold unless the item says `isBold: false`; leaving it undefined counts as bold,
    // and the copy keeps the caller's item unchanged. A press on the mark falls back to
    // `onSelectRow` when no `onCheckboxPress` is given.
    return (
        <SelectionRowBase {...props} wrapperStyle={[styles.optionRowCompact, styles.pv2, props.wrapperStyle]}>
            <ListItemTexts {...props} item={{...item, isBold: item.isBold !== false}} titleStyles={isFocused && styles.textStrong} />
            {canSelectMultiple && !item.isDisabled && (
                <BasePressable
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={item.text}
                    aria-pressed={!!item.isSelected}
                    disabled={isDisabled}
                    onPress={() => (onCheckboxPress ?? onSelectRow)(item)}
                >
                    <SelectCircle isChecked={item.isSelected} />
                </BasePressable>
            )}
        </SelectionRowBase>
    );
}
