/*
 * Lays out a table row inside SelectionRowBase: an optional checkbox, the item's texts, the
 * columns at the end and a dividing line. The checkbox has its own handler, so that selecting can
 * differ from opening; without onCheckboxPress it falls back to onSelectRow.
 */
import {useTheme} from '@src/hooks/useTheme';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {variables} from '@src/styles';
import {Checkbox} from '../Checkbox';
import {ListItemTexts, SelectionRowBase} from '../SelectionList';
import type {ListItem, ListItemProps} from '../SelectionList';
import {View} from '../View';

/** A row of a table: a press opens it, and its checkbox, where rows can be selected, selects it. Columns stand at its end. */
export function TableListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {item, isFocused, isDisabled, canSelectMultiple, isNextSelected, isLast, rightHandSideComponent, onCheckboxPress, onSelectRow} =
        props;
    // Two selected neighbours, or a selected and an unselected one, have no line between them; the
    // last row has none either.
    const hasLine = !isLast && !isNextSelected && !item.isSelected;
    // rightHandSideComponent may be a function, which is called with the item and its focus, or a
    // finished element. The checkbox can be tabbed to only while its row is focused.
    return (
        <SelectionRowBase {...props} wrapperStyle={[{minHeight: variables.settingsRowHeight}, props.wrapperStyle]}>
            {canSelectMultiple && (
                <Checkbox
                    accessibilityLabel={item.text ?? ''}
                    isChecked={item.isSelected}
                    isIndeterminate={item.isIndeterminate}
                    disabled={isDisabled || item.isDisabledCheckbox}
                    style={{margin: -2}}
                    tabIndex={isFocused ? 0 : -1}
                    onPress={() => (onCheckboxPress ?? onSelectRow)(item)}
                />
            )}
            <ListItemTexts {...props} />
            {typeof rightHandSideComponent === 'function' ? rightHandSideComponent(item, isFocused) : rightHandSideComponent}
            {hasLine && (
                <View style={[styles.pAbsolute, {left: 12, right: 12, bottom: 0, height: 1, backgroundColor: theme.borderLighter}]} />
            )}
        </SelectionRowBase>
    );
}
