import {variables} from '@src/styles';
import {ChoiceListItem} from './ChoiceListItem';
import {RowCheckbox} from './RowCheckbox';
import type {ListItem, ListItemProps} from './types';

/** A row with a round mark at its end, for lists of which one row is chosen. */
export function SingleSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const {item, isDisabled} = props;
    return (
        <ChoiceListItem
            {...props}
            onLongPressRow={undefined}
            rightHandSideComponent={
                <RowCheckbox item={item} isDisabled={isDisabled} containerBorderRadius={variables.componentBorderRadiusRounded} />
            }
        />
    );
}
