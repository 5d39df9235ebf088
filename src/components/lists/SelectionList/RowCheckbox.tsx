import {Checkbox} from '@src/components/controls/Checkbox';
import type {CheckboxProps} from '@src/components/controls/Checkbox';
import type {ListItem, ListItemProps} from './types';

interface RowCheckboxProps<Item extends ListItem>
    extends Pick<ListItemProps<Item>, 'item' | 'isDisabled' | 'onSelectRow'>, Pick<CheckboxProps, 'containerBorderRadius'> {}

/** The mark at the end of a row that tells whether it is selected. It can also say that some of what the row stands for is. */
export function RowCheckbox<Item extends ListItem>({item, isDisabled, onSelectRow, containerBorderRadius}: RowCheckboxProps<Item>) {
    return (
        <Checkbox
            accessibilityLabel={item.text ?? ''}
            isChecked={item.isSelected}
            isIndeterminate={item.isIndeterminate}
            disabled={isDisabled || item.isDisabledCheckbox}
            containerBorderRadius={containerBorderRadius}
            shouldSelectOnPressEnter
            tabIndex={-1}
            onPress={() => onSelectRow(item)}
        />
    );
}
