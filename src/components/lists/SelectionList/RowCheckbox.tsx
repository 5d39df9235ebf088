import {CheckboxMark} from '@src/components/controls/CheckboxMark';
import type {CheckboxMarkProps} from '@src/components/controls/CheckboxMark';
import {View} from '@src/components/controls/View';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import type {ListItem, ListItemProps} from './types';

interface RowCheckboxProps<Item extends ListItem>
    extends Pick<ListItemProps<Item>, 'item' | 'isDisabled'>, Pick<CheckboxMarkProps, 'containerBorderRadius'> {}

/** Shows whether a row is selected, or some of what it stands for. The row takes the presses, and says the same to screen readers. */
export function RowCheckbox<Item extends ListItem>({item, isDisabled, containerBorderRadius}: RowCheckboxProps<Item>) {
    const StyleUtils = useStyleUtils();
    return (
        <View style={StyleUtils.getCheckboxPressableStyle()}>
            <CheckboxMark
                isChecked={item.isSelected}
                isIndeterminate={item.isIndeterminate}
                disabled={isDisabled || item.isDisabledCheckbox}
                containerBorderRadius={containerBorderRadius}
            />
        </View>
    );
}
