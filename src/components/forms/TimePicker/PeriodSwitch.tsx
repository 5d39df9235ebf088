/*
 * Draws the two halves of the day as a radio group that works by press and by arrow key. It keeps
 * no state: the choice comes in as value, goes out through onChange, and shows only once the
 * parent passes the new value back. The Tab key stops only at the chosen option, so the arrow keys
 * are the keyboard's way to the other one.
 */
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import type {TimePeriod} from './timeRules';

interface PeriodSwitchProps {
    value: TimePeriod;
    label: string;
    /**
     * Pressing the option that is already chosen calls this too, with the same period.
     */
    onChange: (period: TimePeriod) => void;
}

/** Chooses between morning and afternoon. */
export function PeriodSwitch({value, label, onChange}: PeriodSwitchProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View
            role="radiogroup"
            accessibilityLabel={label}
            style={[styles.flexRow, styles.p1, {backgroundColor: theme.border, borderRadius: variables.componentBorderRadius}]}
        >
            {Object.values(CONST.TIME_PERIOD).map((period) => {
                const isChosen = period === value;
                return (
                    <BasePressable
                        key={period}
                        role="radio"
                        accessibilityLabel={period}
                        aria-checked={isChosen}
                        tabIndex={isChosen ? 0 : -1}
                        style={[
                            styles.alignItemsCenter,
                            styles.justifyContentCenter,
                            styles.ph3,
                            {height: variables.inputHeight - 8, borderRadius: variables.componentBorderRadius - 2},
                            isChosen && {backgroundColor: theme.cardBG, '--edge': '1px'},
                        ]}
                        onPress={() => onChange(period)}
                        onKeyDown={(event) => {
                            // With two options every arrow means "the other one", so the four
                            // directions need no telling apart.
                            if (event.key.startsWith('Arrow')) {
                                // Keeps the arrow from also scrolling the page.
                                event.preventDefault();
                                const {nextElementSibling, previousElementSibling} = event.currentTarget;
                                // The first option has a next sibling, and the last has none and
                                // falls back to the previous one. This holds for exactly two
                                // options without other elements between them.
                                const other = nextElementSibling ?? previousElementSibling;
                                if (other instanceof HTMLElement) {
                                    other.focus();
                                }
                                // Follows the option that had the key and not value: an arrow on
                                // AM reports PM, and one on PM reports AM. Focus and choice thus
                                // move together, as is usual for radio buttons.
                                onChange(period === CONST.TIME_PERIOD.AM ? CONST.TIME_PERIOD.PM : CONST.TIME_PERIOD.AM);
                            }
                        }}
                    >
                        <Text style={isChosen ? styles.textStrong : styles.textSupporting}>{period}</Text>
                    </BasePressable>
                );
            })}
        </View>
    );
}
