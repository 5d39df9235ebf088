import {SingleSelectListItem as FlatSingleSelectListItem} from '../SelectionList';
import type {ListItem, ListItemProps} from '../SelectionList';

/** A row with a round mark at its end, in a list with sections. */
export function SingleSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <FlatSingleSelectListItem {...props} />;
}
