/*
 * Uses one chevron for both ways and leaves the turning to a direction style on the view around
 * it, so both arrows share size and colour.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';

interface ArrowIconProps {
    /**
     * Only fades the icon. The pressable around it has to block the press itself.
     */
    disabled?: boolean;
    direction?: ValueOf<typeof CONST.DIRECTION>;
}

/** Points to the month before or after. */
export function ArrowIcon({disabled = false, direction = CONST.DIRECTION.RIGHT}: ArrowIconProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    return (
        <View style={[styles.p1, StyleUtils.getDirectionStyle(direction), disabled && styles.buttonOpacityDisabled]}>
            <Icon src={icons['chevron-right']} fill={theme.icon} />
        </View>
    );
}
