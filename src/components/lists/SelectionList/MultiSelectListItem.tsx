import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ChoiceListItem} from './ChoiceListItem';
import {RowCheckbox} from './RowCheckbox';
import type {ListItem, ListItemProps} from './types';

/** A row with a checkbox at its end, for lists of which several rows may be chosen. */
export function MultiSelectListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const styles = useThemeStyles();
    const {item, isDisabled, isAlternateTextMultilineSupported} = props;
    return (
        <ChoiceListItem
            {...props}
            onLongPressRow={undefined}
            wrapperStyle={[isAlternateTextMultilineSupported && styles.pv3, props.wrapperStyle]}
            rightHandSideComponent={<RowCheckbox item={item} isDisabled={isDisabled} />}
        />
    );
}
