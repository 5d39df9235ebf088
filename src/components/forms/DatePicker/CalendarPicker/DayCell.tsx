/*
 * Makes a day pressable and describes it to assistive technology, while Day draws it from the
 * hover and press state. Being outside the bounds disables the pressable; being disabled changes
 * just the look.
 */
import {isToday} from 'date-fns';
import {BasePressable} from '@src/components/controls/Pressable';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import {Day} from './Day';

interface DayCellProps {
    day: Date;
    /** The keys start from here. */
    isShown: boolean;
    isSelected: boolean;
    /**
     * Blocks the press, which isDisabled doesn't.
     */
    isOutside: boolean;
    /** The keys still lead across a day that can't be chosen. */
    isDisabled: boolean;
    /**
     * Also runs for a disabled day within the bounds, so the receiver must check before it takes
     * the day as chosen.
     */
    onPress: () => void;
}

/** A day in the grid of a calendar. */
export function DayCell({day, isShown, isSelected, isOutside, isDisabled, onPress}: DayCellProps) {
    const styles = useThemeStyles();
    // The label is the full date, as the number alone wouldn't tell the month.
    const {preferredLocale} = useLocalize();
    return (
        <BasePressable
            role="gridcell"
            accessibilityLabel={day.toLocaleDateString(preferredLocale, {dateStyle: 'full'})}
            aria-selected={isSelected}
            aria-current={isToday(day) ? 'date' : undefined}
            disabled={isOutside}
            tabIndex={isShown ? 0 : -1}
            style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, {borderRadius: variables.componentBorderRadius}]}
            onPress={onPress}
        >
            {({hovered, pressed}) => (
                <Day disabled={isDisabled} selected={isSelected} today={isToday(day)} hovered={hovered} pressed={pressed}>
                    {day.getDate()}
                </Day>
            )}
        </BasePressable>
    );
}
