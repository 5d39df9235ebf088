import {View} from '@src/components/controls/View';
import {variables} from '@src/styles';
import {ListItemTexts} from '../SelectionList';
import type {ListItem, ListItemProps} from '../SelectionList';
import {TableRow} from './TableRow';

/** A row of a table: a press opens it, and its checkbox, where rows can be selected, selects it. Columns stand at its end. */
export function TableListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const {item, rowID, isTabStop, rightHandSideComponent} = props;
    const columnsID = `${rowID}-columns`;
    return (
        <TableRow row={props} minHeight={variables.settingsRowHeight} descriptionID={rightHandSideComponent ? columnsID : undefined}>
            <ListItemTexts {...props} />
            <View nativeID={columnsID} style={{display: 'contents'}}>
                {typeof rightHandSideComponent === 'function' ? rightHandSideComponent(item, isTabStop) : rightHandSideComponent}
            </View>
        </TableRow>
    );
}
