/*
 * Draws a row by putting ListItemTexts inside SelectionRowBase and adding what belongs at the end:
 * a status dot, the caller's component or a tick, and a caret. The props that decide about the
 * component, the tick and the caret are taken out first, and the rest go to both inner components.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import {ListItemTexts} from './ListItemTexts';
import {SelectionRowBase} from './SelectionRowBase';
import type {ListItem, ListItemProps} from './types';

/** A row of which one is chosen: the chosen one has a tick, unless the list puts something else at the end of its rows. */
export function ChoiceListItem<Item extends ListItem>({
    rightHandSideComponent,
    shouldUseDefaultRightHandSideCheckmark = true,
    shouldShowRightCaret = false,
    ...props
}: ListItemProps<Item>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {item, isTabStop} = props;
    // A function counts as a component even if it returns nothing for this item, so a selected row
    // then has no tick.
    const hasTick = !rightHandSideComponent && shouldUseDefaultRightHandSideCheckmark && item.isSelected;
    const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    // wrapperStyle has to follow the spread, which would otherwise put the caller's style in place
    // of the whole array.
    return (
        <SelectionRowBase {...props} wrapperStyle={[!item.icons?.length && styles.optionRowCompact, styles.pv2, props.wrapperStyle]}>
            <ListItemTexts {...props} />
            {item.brickRoadIndicator === ERROR && <View style={[styles.dotIndicator, styles.dotIndicatorDanger]} />}
            {item.brickRoadIndicator === INFO && <View style={[styles.dotIndicator, styles.dotIndicatorSuccess]} />}
            {typeof rightHandSideComponent === 'function' ? rightHandSideComponent(item, isTabStop) : rightHandSideComponent}
            {hasTick && <Icon src={icons.checkmark} fill={theme.iconSuccessFill} />}
            {shouldShowRightCaret && <Icon src={icons['chevron-right']} small fill={theme.icon} />}
        </SelectionRowBase>
    );
}
