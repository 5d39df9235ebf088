/*
 * Draws a dividing line that stays mounted whether it shows or not. Only its margins and border
 * width switch between two sets of constants, which gives the CSS transition something to move
 * between.
 */
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import type {StyleProp} from '@src/styles';
import {View} from './View';

const SPACER = CONST.HORIZONTAL_SPACER;

/** A line between two parts of a column, which comes and goes smoothly. */
export function SpacerView({shouldShow, style}: {shouldShow: boolean; style?: StyleProp}) {
    const theme = useTheme();
    // Shared by the margin and the border, so both finish together.
    const duration = `${CONST.ANIMATED_TRANSITION}ms`;
    return (
        <View
            style={[
                {
                    marginVertical: shouldShow ? SPACER.DEFAULT_MARGIN_VERTICAL : SPACER.HIDDEN_MARGIN_VERTICAL,
                    borderBottomWidth: shouldShow ? SPACER.DEFAULT_BORDER_BOTTOM_WIDTH : SPACER.HIDDEN_BORDER_BOTTOM_WIDTH,
                    borderBottomColor: theme.border,
                    transition: `margin ${duration}, border-bottom-width ${duration}`,
                },
                style,
            ]}
        />
    );
}
