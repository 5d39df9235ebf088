/*
 * Draws the square with a day's number and handles no events itself: hover and press come in as
 * props from the pressable around it. A disabled day takes no hover or press colour, yet it can
 * still look selected or be marked as today.
 */
import type {ReactNode} from 'react';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getButtonState} from '@src/libs/platform/getButtonState';
import {variables} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface DayProps {
    /**
     * Fades the number alone, not the ring or the background.
     */
    disabled?: boolean;
    selected?: boolean;
    /**
     * The ring is an inset shadow, which takes no room, so the number doesn't shift.
     */
    today?: boolean;
    pressed?: boolean;
    hovered?: boolean;
    /** The number of the day. */
    children?: ReactNode;
}

/**
 * Fixed for both sides, while the pressable around it grows with the column.
 */
const CELL_SIZE = 36;

/** How a day looks in the calendar. */
export function Day({disabled = false, selected = false, today = false, pressed = false, hovered = false, children}: DayProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    return (
        <View
            style={[
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                {width: CELL_SIZE, height: CELL_SIZE, borderRadius: variables.componentBorderRadius},
                today && {boxShadow: `inset 0 0 0 1px ${theme.border}`},
                selected && {backgroundColor: theme.buttonDefaultBG},
                !disabled && StyleUtils.getButtonBackgroundColorStyle(getButtonState(hovered, pressed)),
            ]}
        >
            <Text style={[disabled && styles.buttonOpacityDisabled, selected && styles.textStrong]}>{children}</Text>
        </View>
    );
}
