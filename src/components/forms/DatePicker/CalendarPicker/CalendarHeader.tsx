/*
 * Draws the line above the grid: the month, a button with the year that opens a list of years, and
 * an arrow to each side. It keeps no day of its own but reads shownDay and passes the wanted day
 * to onShow, which has to bring it within the bounds. Its only state is whether the list of years
 * is open.
 */
import {addMonths, endOfMonth, setYear, startOfMonth} from 'date-fns';
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {ArrowIcon} from './ArrowIcon';
import {YearPickerModal} from './YearPickerModal';

interface CalendarHeaderProps {
    shownDay: Date;
    /**
     * Both ends can be reached, and both set which years are offered and when an arrow is
     * disabled.
     */
    bounds: {start: Date; end: Date};
    /**
     * May get a day out of bounds: with a start of 2024-02-10, the arrow back from 2024-03-05 asks
     * for 2024-02-05.
     */
    onShow: (day: Date) => void;
}

/** Names the month and the year of a calendar, and leads to others. */
export function CalendarHeader({shownDay, bounds, onShow}: CalendarHeaderProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const [isYearPickerVisible, setIsYearPickerVisible] = useState(false);
    const shownYear = shownDay.getFullYear();
    // The years of both bounds belong to the list, hence the + 1: 2024 to 2026 gives 2026 - 2024 +
    // 1 = 3 items.
    const years = Array.from({length: bounds.end.getFullYear() - bounds.start.getFullYear() + 1}, (_, index) => {
        const year = bounds.start.getFullYear() + index;
        return {value: year, text: String(year), keyForList: String(year), isSelected: year === shownYear};
    });
    // An arrow is disabled once the shown month holds the bound on its side. With a start of
    // 2024-02-10 and any day of that February shown, 2024-02-01 <= 2024-02-10 holds, so there is
    // no way back. Comparing the shown day itself would leave the arrow enabled with no other
    // month to go to.
    const arrows = [
        {
            direction: CONST.DIRECTION.LEFT,
            label: translate('common.previous'),
            months: -1,
            disabled: startOfMonth(shownDay) <= bounds.start,
        },
        {
            direction: CONST.DIRECTION.RIGHT,
            label: translate('common.next'),
            months: 1,
            disabled: endOfMonth(shownDay) >= bounds.end,
        },
    ];

    // The arrows step with addMonths, which shortens the day where the month is too short: January
    // 31 leads to the last day of February.
    return (
        <>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, styles.pb2]}>
                <Text aria-live="polite" style={[styles.textHeadlineH2, styles.pl2]}>
                    {shownDay.toLocaleDateString(preferredLocale, {month: 'long'})}
                </Text>
                <BasePressable
                    accessibilityLabel={`${translate('yearPickerPage.year')}, ${shownYear}`}
                    aria-haspopup="dialog"
                    style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, styles.ph2, styles.pv1, styles.borderRadiusNormal]}
                    hoverStyle={styles.hoveredComponentBG}
                    onPress={() => setIsYearPickerVisible(true)}
                >
                    <Text style={styles.textHeadlineH2}>{shownYear}</Text>
                    <Icon src={icons['chevron-down']} small fill={theme.icon} />
                </BasePressable>
                <View style={styles.flex1} />
                {arrows.map(({direction, label, months, disabled}) => (
                    <BasePressable
                        key={direction}
                        accessibilityLabel={label}
                        disabled={disabled}
                        style={[styles.p1, styles.borderRadiusNormal]}
                        hoverStyle={styles.hoveredComponentBG}
                        onPress={() => onShow(addMonths(shownDay, months))}
                    >
                        <ArrowIcon direction={direction} disabled={disabled} />
                    </BasePressable>
                ))}
            </View>
            <YearPickerModal
                isVisible={isYearPickerVisible}
                years={years}
                currentYear={shownYear}
                onYearChange={(year) => {
                    // With an end of 2026-05-20, choosing 2026 from 2025-11-25 asks for
                    // 2026-11-25, which CalendarPicker pulls back to the end.
                    onShow(setYear(shownDay, year));
                    setIsYearPickerVisible(false);
                }}
                onClose={() => setIsYearPickerVisible(false)}
            />
        </>
    );
}
