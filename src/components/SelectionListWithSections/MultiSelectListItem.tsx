/*
 * Fills the end of a SectionedChoiceListItem with a checkbox that can be checked, indeterminate or
 * disabled for its own sake. The state comes from the item, and a press goes to onSelectRow.
 */
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {Checkbox} from '../Checkbox';
import type {ListItem, ListItemProps} from '../SelectionList';
import {SectionedChoiceListItem} from './SectionedChoiceListItem';

/** A row with a checkbox at its end. The box can also say that some of what it stands for is selected. */
export function MultiSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const styles = useThemeStyles();
    const {item, isDisabled, isAlternateTextMultilineSupported, onSelectRow} = props;
    // The order after the spread matters: it drops the long press and puts the caller's
    // wrapperStyle behind the padding for multiline text, so the caller has the last word.
    return (
        <SectionedChoiceListItem
            {...props}
            onLongPressRow={undefined}
            wrapperStyle={[isAlternateTextMultilineSupported && styles.pv3, props.wrapperStyle]}
            rightHandSideComponent={
                <Checkbox
                    accessibilityLabel={item.text ?? ''}
                    isChecked={item.isSelected}
                    isIndeterminate={item.isIndeterminate}
                    disabled={isDisabled || item.isDisabledCheckbox}
                    shouldSelectOnPressEnter
                    tabIndex={-1}
                    onPress={() => onSelectRow(item)}
                />
            }
        />
    );
}
