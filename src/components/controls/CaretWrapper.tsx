/*
 * Lays its children and a small downward chevron in one row, with the caller's `style` last in the
 * list. It handles no presses and keeps no open state, so whatever surrounds it has to open the
 * choice.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Icon} from './Icon';
import {View} from './View';

interface CaretWrapperProps {
    children?: ReactNode;
    style?: StyleProp;
}

/** Marks what opens a choice with a small arrow. */
export function CaretWrapper({children, style}: CaretWrapperProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.gap1, styles.alignItemsCenter, style]}>
            {children}
            <Icon src={icons['chevron-down']} extraSmall fill={theme.icon} />
        </View>
    );
}
