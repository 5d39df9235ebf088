/*
 * Hands its props on to the shared row base and texts, and adds compact spacing, bold text and the
 * mark.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {SelectCircle} from '@src/components/controls/SelectCircle';
import {ListItemTexts, SelectionRowBase} from '@src/components/lists/SelectionList';
import type {ListItem, ListItemProps} from '@src/components/lists/SelectionList';

/** A row with a text and, where several may be chosen, a round mark. */
export function SelectableListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const styles = useThemeStyles();
    // An item that leaves isBold undefined is drawn bold; only an explicit false turns that off. A
    // disabled item gets no mark, even where several may be chosen.
    const {item, isFocused, canSelectMultiple = false} = props;
    return (
        <SelectionRowBase {...props} wrapperStyle={[styles.optionRowCompact, styles.pv2, props.wrapperStyle]}>
            <ListItemTexts {...props} item={{...item, isBold: item.isBold !== false}} titleStyles={isFocused && styles.textStrong} />
            {canSelectMultiple && !item.isDisabled && <SelectCircle isChecked={item.isSelected} />}
        </SelectionRowBase>
    );
}
