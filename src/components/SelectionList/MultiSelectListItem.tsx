import {Checkbox} from '../Checkbox';
import {ChoiceListItem} from './ChoiceListItem';
import type {ListItem, ListItemProps} from './types';

/** A row with a checkbox at its end, for lists of which several rows may be chosen. */
export function MultiSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const {item, isDisabled, onSelectRow} = props;
    return (
        <ChoiceListItem
            {...props}
            onLongPressRow={undefined}
            rightHandSideComponent={
                <Checkbox
                    accessibilityLabel={item.text ?? ''}
                    isChecked={item.isSelected}
                    disabled={isDisabled}
                    shouldSelectOnPressEnter
                    tabIndex={-1}
                    onPress={() => onSelectRow(item)}
                />
            }
        />
    );
}
