import {
    addDays,
    addMonths,
    addYears,
    clamp,
    endOfMonth,
    endOfWeek,
    format,
    isSameDay,
    isToday,
    isValid,
    isWithinInterval,
    parse,
    setYear,
    startOfDay,
    startOfMonth,
    startOfToday,
    startOfWeek,
} from 'date-fns';
import {useLayoutEffect, useRef, useState} from 'react';
import type {KeyboardEvent} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {motion, variables} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ArrowIcon} from './ArrowIcon';
import {Day} from './Day';
import {getMonthWeeks} from './getMonthWeeks';
import {YearPickerModal} from './YearPickerModal';

export interface CalendarPickerProps {
    /** The chosen day, as "yyyy-MM-dd". */
    value?: string;
    minDate?: Date;
    maxDate?: Date;
    /** The only days within the bounds that can be chosen, as "yyyy-MM-dd". */
    selectableDays?: readonly string[];
    /** Gets a day within the bounds, as "yyyy-MM-dd". */
    onSelected?: (day: string) => void;
}

const weekOptions = {weekStartsOn: DateUtils.getWeekStartsOn()};

/** Where each key leads to from a day. */
const KEY_STEPS: Partial<Record<string, (day: Date, isShiftPressed: boolean) => Date>> = {
    ArrowLeft: (day) => addDays(day, -1),
    ArrowRight: (day) => addDays(day, 1),
    ArrowUp: (day) => addDays(day, -7),
    ArrowDown: (day) => addDays(day, 7),
    Home: (day) => startOfWeek(day, weekOptions),
    End: (day) => startOfDay(endOfWeek(day, weekOptions)),
    PageUp: (day, isShiftPressed) => (isShiftPressed ? addYears(day, -1) : addMonths(day, -1)),
    PageDown: (day, isShiftPressed) => (isShiftPressed ? addYears(day, 1) : addMonths(day, 1)),
};

/** The day in a calendar that the keys start from. */
export function findShownDay(calendar: HTMLElement | null) {
    return calendar?.querySelector<HTMLElement>('[role="gridcell"][tabindex="0"]');
}

/** A month to choose a day from, with the ways to other months and years. */
export function CalendarPicker({
    value = '',
    minDate = CONST.CALENDAR_PICKER.MIN_DATE,
    maxDate = CONST.CALENDAR_PICKER.MAX_DATE,
    selectableDays,
    onSelected,
}: CalendarPickerProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const bounds = {start: startOfDay(minDate), end: startOfDay(maxDate)};
    const parsedValue = parse(value, CONST.DATE.FNS_FORMAT_STRING, 0);
    const selectedDay = isValid(parsedValue) ? parsedValue : undefined;

    const grid = useRef<HTMLDivElement>(null);
    const shouldFocusDay = useRef(false);
    const [shownDay, setShownDay] = useState(() => clamp(selectedDay ?? startOfToday(), bounds));
    const [isYearPickerVisible, setIsYearPickerVisible] = useState(false);

    useLayoutEffect(() => {
        if (shouldFocusDay.current) {
            shouldFocusDay.current = false;
            findShownDay(grid.current)?.focus();
        }
    }, [shownDay]);

    const show = (day: Date) => setShownDay(clamp(day, bounds));
    const moveByKey = (event: KeyboardEvent<HTMLElement>) => {
        const step = KEY_STEPS[event.key];
        if (step) {
            event.preventDefault();
            event.stopPropagation();
            shouldFocusDay.current = true;
            show(step(shownDay, event.shiftKey));
        }
    };

    const weeks = getMonthWeeks(shownDay, weekOptions.weekStartsOn);
    const firstWeekday = startOfWeek(shownDay, weekOptions);
    const nameOf = (day: Date, options: Intl.DateTimeFormatOptions) => day.toLocaleDateString(preferredLocale, options);
    const shownYear = shownDay.getFullYear();
    const years = Array.from({length: bounds.end.getFullYear() - bounds.start.getFullYear() + 1}, (_, index) => {
        const year = bounds.start.getFullYear() + index;
        return {value: year, text: String(year), keyForList: String(year), isSelected: year === shownYear};
    });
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

    return (
        <View>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, styles.pb2]}>
                <Text aria-live="polite" style={[styles.textHeadlineH2, styles.pl2]}>
                    {nameOf(shownDay, {month: 'long'})}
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
                        onPress={() => show(addMonths(shownDay, months))}
                    >
                        <ArrowIcon direction={direction} disabled={disabled} />
                    </BasePressable>
                ))}
            </View>
            <View ref={grid} role="grid" accessibilityLabel={nameOf(shownDay, {month: 'long', year: 'numeric'})} onKeyDown={moveByKey}>
                <View role="row" style={styles.flexRow}>
                    {Array.from({length: 7}, (_, index) => addDays(firstWeekday, index)).map((day) => (
                        <View
                            key={day.getDay()}
                            role="columnheader"
                            accessibilityLabel={nameOf(day, {weekday: 'long'})}
                            style={[styles.flex1, styles.alignItemsCenter, styles.pv2]}
                        >
                            <Text style={styles.textMicroSupporting}>{nameOf(day, {weekday: 'short'})}</Text>
                        </View>
                    ))}
                </View>
                <View
                    role="rowgroup"
                    style={{
                        height: weeks.length * CONST.CALENDAR_PICKER_DAY_HEIGHT,
                        transition: `height ${motion.popoverIn}ms`,
                        overflow: 'clip',
                        // The ring around a day at the edge
                        overflowClipMargin: 4,
                    }}
                >
                    {weeks.map((week, index) => (
                        <View key={index} role="row" style={[styles.flexRow, {height: CONST.CALENDAR_PICKER_DAY_HEIGHT}]}>
                            {week.map((day, weekday) => {
                                if (!day) {
                                    return <View key={weekday} role="gridcell" style={styles.flex1} />;
                                }
                                const text = format(day, CONST.DATE.FNS_FORMAT_STRING);
                                const isOutside = !isWithinInterval(day, bounds);
                                // The keys still lead across a day that can't be chosen.
                                const isDisabled = isOutside || selectableDays?.includes(text) === false;
                                const isSelected = !!selectedDay && isSameDay(day, selectedDay);
                                return (
                                    <BasePressable
                                        key={weekday}
                                        role="gridcell"
                                        accessibilityLabel={nameOf(day, {dateStyle: 'full'})}
                                        aria-selected={isSelected}
                                        aria-current={isToday(day) ? 'date' : undefined}
                                        disabled={isOutside}
                                        tabIndex={isSameDay(day, shownDay) ? 0 : -1}
                                        style={[
                                            styles.flex1,
                                            styles.alignItemsCenter,
                                            styles.justifyContentCenter,
                                            {borderRadius: variables.componentBorderRadius},
                                        ]}
                                        onPress={() => {
                                            show(day);
                                            if (!isDisabled) {
                                                onSelected?.(text);
                                            }
                                        }}
                                    >
                                        {({hovered, pressed}) => (
                                            <Day
                                                disabled={isDisabled}
                                                selected={isSelected}
                                                today={isToday(day)}
                                                hovered={hovered}
                                                pressed={pressed}
                                            >
                                                {day.getDate()}
                                            </Day>
                                        )}
                                    </BasePressable>
                                );
                            })}
                        </View>
                    ))}
                </View>
            </View>
            <YearPickerModal
                isVisible={isYearPickerVisible}
                years={years}
                currentYear={shownYear}
                onYearChange={(year) => {
                    show(setYear(shownDay, year));
                    setIsYearPickerVisible(false);
                }}
                onClose={() => setIsYearPickerVisible(false)}
            />
        </View>
    );
}
