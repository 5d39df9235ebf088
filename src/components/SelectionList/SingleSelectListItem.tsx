/*
 * Puts a checkbox with rounded corners at the end of a ChoiceListItem. It mirrors item.isSelected
 * and reports a press through onSelectRow, keeping no state of its own.
 */
import {variables} from '@src/styles';
import {Checkbox} from '../Checkbox';
import {ChoiceListItem} from './ChoiceListItem';
import type {ListItem, ListItemProps} from './types';

/** A row with a round mark at its end, for lists of which one row is chosen. */
export function SingleSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const {item, isDisabled, onSelectRow} = props;
    // The props after the spread replace the caller's, so neither a long press nor another end
    // component gets through.
    return (
        <ChoiceListItem
            {...props}
            onLongPressRow={undefined}
            rightHandSideComponent={
                <Checkbox
                    accessibilityLabel={item.text ?? ''}
                    isChecked={item.isSelected}
                    disabled={isDisabled}
                    containerBorderRadius={variables.componentBorderRadiusRounded}
                    shouldSelectOnPressEnter
                    tabIndex={-1}
                    onPress={() => onSelectRow(item)}
                />
            }
        />
    );
}
