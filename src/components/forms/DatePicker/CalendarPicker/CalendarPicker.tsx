/*
 * Shows a month as a grid from which a day is picked by mouse or keys. It keeps two days apart:
 * the selected one, read from value on each render, and the shown one, a state that decides the
 * month and which cell is in the tab order. The header, the keys and a press all change the shown
 * day through one function that clamps it to the bounds. Only a press on a day that isn't disabled
 * reaches onSelected. After a key step, a layout effect moves the focus to the new day.
 */
import {
    addDays,
    addMonths,
    addYears,
    clamp,
    endOfWeek,
    format,
    isSameDay,
    isValid,
    isWithinInterval,
    parse,
    startOfDay,
    startOfToday,
    startOfWeek,
} from 'date-fns';
import {useLayoutEffect, useRef, useState} from 'react';
import type {KeyboardEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {motion} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {CalendarHeader} from './CalendarHeader';
import {DayCell} from './DayCell';
import {getMonthWeeks} from './getMonthWeeks';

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

/**
 * Shared by the Home and End keys, the weekday names and the rows, so that all agree on the first
 * column.
 */
const weekOptions = {weekStartsOn: DateUtils.getWeekStartsOn()};

/** Where each key leads to from a day. */
const KEY_STEPS: Partial<Record<string, (day: Date, isShiftPressed: boolean) => Date>> = {
    ArrowLeft: (day) => addDays(day, -1),
    ArrowRight: (day) => addDays(day, 1),
    // Seven days lead to the same column one row up.
    ArrowUp: (day) => addDays(day, -7),
    ArrowDown: (day) => addDays(day, 7),
    Home: (day) => startOfWeek(day, weekOptions),
    // endOfWeek gives the last millisecond of its day, so this returns to midnight, where the
    // other days stand.
    End: (day) => startOfDay(endOfWeek(day, weekOptions)),
    // Shift makes the step a year. Either step shortens the day if needed: a month back from March
    // 31 is the last day of February.
    PageUp: (day, isShiftPressed) => (isShiftPressed ? addYears(day, -1) : addMonths(day, -1)),
    PageDown: (day, isShiftPressed) => (isShiftPressed ? addYears(day, 1) : addMonths(day, 1)),
};

/** The day in a calendar that the keys start from. */
export function findShownDay(calendar: HTMLElement | null) {
    // Relies on DayCell giving tabindex 0 to the shown day and -1 to the others.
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
    const styles = useThemeStyles();
    const {preferredLocale} = useLocalize();
    // Days in the grid stand at midnight, so the bounds must too: a minDate at 15:00 would
    // otherwise shut out its own day.
    const bounds = {start: startOfDay(minDate), end: startOfDay(maxDate)};
    const parsedValue = parse(value, CONST.DATE.FNS_FORMAT_STRING, 0);
    // An empty or unreadable value parses to an invalid date and means that no day is selected.
    const selectedDay = isValid(parsedValue) ? parsedValue : undefined;

    const grid = useRef<HTMLDivElement>(null);
    // Set by the keys alone, so that a press on an arrow of the header doesn't pull the focus into
    // the grid. As a ref it causes no render.
    const shouldFocusDay = useRef(false);
    // Reads the value just once: a later value moves the selection but not the month.
    const [shownDay, setShownDay] = useState(() => clamp(selectedDay ?? startOfToday(), bounds));

    // Waits until the new month is in the DOM, because the cell to focus may not exist before.
    useLayoutEffect(() => {
        if (shouldFocusDay.current) {
            shouldFocusDay.current = false;
            findShownDay(grid.current)?.focus();
        }
    }, [shownDay]);

    // A day beyond a bound becomes that bound: with a start of 2024-02-10, January 10 turns into
    // February 10.
    const show = (day: Date) => setShownDay(clamp(day, bounds));
    const moveByKey = (event: KeyboardEvent<HTMLElement>) => {
        const step = KEY_STEPS[event.key];
        if (step) {
            // Keeps the page from scrolling and the key from handlers further out. Keys without a
            // step pass through untouched.
            event.preventDefault();
            event.stopPropagation();
            shouldFocusDay.current = true;
            show(step(shownDay, event.shiftKey));
        }
    };

    // The number of rows varies: March 2024 begins on a Friday, so with weeks from Sunday it needs
    // 5 empty places + 31 days = 36, thus 6 rows. The height below follows from this.
    const weeks = getMonthWeeks(shownDay, weekOptions.weekStartsOn);
    // The names are the same in any week, so the shown day's own week serves for the heads.
    const firstWeekday = startOfWeek(shownDay, weekOptions);
    const nameOf = (day: Date, options: Intl.DateTimeFormatOptions) => day.toLocaleDateString(preferredLocale, options);
    return (
        <View>
            <CalendarHeader shownDay={shownDay} bounds={bounds} onShow={show} />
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
                                    // An empty place still takes its share of the row, which keeps
                                    // the days under their weekday.
                                    return <View key={weekday} role="gridcell" style={styles.flex1} />;
                                }
                                // The same form as in selectableDays and onSelected, so days
                                // compare as plain strings.
                                const text = format(day, CONST.DATE.FNS_FORMAT_STRING);
                                const isOutside = !isWithinInterval(day, bounds);
                                // Without selectableDays the check gives undefined rather than
                                // false, so each day within the bounds can be chosen.
                                const isDisabled = isOutside || selectableDays?.includes(text) === false;
                                return (
                                    <DayCell
                                        key={weekday}
                                        day={day}
                                        isShown={isSameDay(day, shownDay)}
                                        isSelected={!!selectedDay && isSameDay(day, selectedDay)}
                                        isOutside={isOutside}
                                        isDisabled={isDisabled}
                                        onPress={() => {
                                            // A day within the bounds that can't be chosen is
                                            // still shown, so the keys can go on from it.
                                            show(day);
                                            if (!isDisabled) {
                                                onSelected?.(text);
                                            }
                                        }}
                                    />
                                );
                            })}
                        </View>
                    ))}
                </View>
            </View>
        </View>
    );
}
