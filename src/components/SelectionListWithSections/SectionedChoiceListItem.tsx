import {ChoiceListItem} from '../SelectionList';
import type {ListItem, ListItemProps} from '../SelectionList';

/** The row of which one is chosen, in a list with sections. */
export function SectionedChoiceListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <ChoiceListItem {...props} />;
}
