/*
 * Puts a checkbox, the caller's content and a separating line into `SelectionRowBase`, which
 * receives all the row's props. The line is positioned absolutely and so adds nothing to the row's
 * height.
 */
import type {ReactNode} from 'react';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Checkbox} from '@src/components/controls/Checkbox';
import {SelectionRowBase} from '../SelectionList';
import type {ListItem, ListItemProps} from '../SelectionList';
import {View} from '@src/components/controls/View';

type TableRowProps<Item extends ListItem> = {
    row: ListItemProps<Item>;
    /**
     * Also the height of the checkbox's box when it stands in the first line, which centres it
     * there however tall the row grows.
     */
    minHeight: number;
    /** The checkbox stands in the middle of the first line, whatever the row says below it. */
    isCheckboxInFirstLine?: boolean;
    /**
     * Handed to the row's base; `TableListItem` passes the ID of the element that holds its
     * columns.
     */
    descriptionID?: string;
    children: ReactNode;
};

/** The frame of a table's row: its checkbox, where rows can be selected, and a line below it unless it joins its neighbour. */
export function TableRow<Item extends ListItem>({
    row,
    minHeight,
    isCheckboxInFirstLine = false,
    descriptionID,
    children,
}: TableRowProps<Item>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Without `onCheckboxPress`, the checkbox does what a press on the row does. It can be reached
    // with Tab only while its row is the tab stop.
    const {item, isFocused, isDisabled, canSelectMultiple, isNextSelected, isLast, onCheckboxPress, onSelectRow} = row;
    // A selected or focused row has no line, nor has the row before a selected one. If the third
    // of five rows is selected and none has the focus, only the first and fourth draw a line: the
    // second has a selected neighbour and the fifth is last.
    const hasLine = !isLast && !isNextSelected && !item.isSelected && !isFocused;
    // The row's own `wrapperStyle` comes after the minimum height and can therefore override it.
    return (
        <SelectionRowBase {...row} descriptionID={descriptionID} wrapperStyle={[{minHeight}, row.wrapperStyle]}>
            {canSelectMultiple && (
                <View style={[styles.justifyContentCenter, isCheckboxInFirstLine && [styles.alignSelfStart, {height: minHeight}]]}>
                    <Checkbox
                        accessibilityLabel={item.text ?? ''}
                        isChecked={item.isSelected}
                        isIndeterminate={item.isIndeterminate}
                        disabled={isDisabled || item.isDisabledCheckbox}
                        style={{margin: -2}}
                        tabIndex={row.isTabStop ? 0 : -1}
                        onPress={() => (onCheckboxPress ?? onSelectRow)(item)}
                    />
                </View>
            )}
            {children}
            {hasLine && (
                <View style={[styles.pAbsolute, {left: 12, right: 12, bottom: 0, height: 1, backgroundColor: theme.borderLighter}]} />
            )}
        </SelectionRowBase>
    );
}
