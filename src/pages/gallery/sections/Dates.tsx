/*
 * Shows the date field, the bare calendar and two time pickers. The first field and the calendar
 * share one day, so a choice in either shows in both, and both time pickers report to one status
 * line.
 */
import {useState} from 'react';
import {CalendarPicker, DatePicker} from '@src/components/forms/DatePicker';
import {Text} from '@src/components/controls/Text';
import {TimePicker} from '@src/components/forms/TimePicker';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * Months count from 0 in this constructor: this is 9 March 2023, and the upper limit is 20
 * November 2027.
 */
const MIN_DATE = new Date(2023, 2, 9);
const MAX_DATE = new Date(2027, 10, 20);

function Dates() {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Starts inside the limits above, so the pickers open on a day that can be chosen.
    const [day, setDay] = useState('2026-10-14');
    // Stays empty until a time is submitted; the latest submission from either picker replaces the
    // one before.
    const [time, setTime] = useState('');
    // Frames the calendar and the time pickers, which are shown here without the field or page
    // around them.
    const card = {borderWidth: 1, borderColor: theme.border, borderRadius: 12};
    return (
        <View style={[styles.gap4, {maxWidth: 400}]}>
            <DatePicker label="Date" value={day} onInputChange={setDay} minDate={MIN_DATE} maxDate={MAX_DATE} />
            <DatePicker label="Date, wrong" errorText="common.error.dateInvalid" />
            <View style={[styles.p4, card]}>
                <CalendarPicker value={day} onSelected={setDay} minDate={MIN_DATE} maxDate={MAX_DATE} />
            </View>
            <View style={[card, {height: 220}]}>
                <TimePicker autoFocus={false} defaultValue="2026-10-14 09:30:00" onSubmit={setTime} />
            </View>
            <View style={[card, {height: 220}]}>
                <TimePicker
                    autoFocus={false}
                    defaultValue="2026-10-14 15:30:07.250"
                    showFullFormat
                    shouldValidate={false}
                    onSubmit={setTime}
                />
            </View>
            <Text role="status" style={styles.textMicroSupporting}>
                {time}
            </Text>
        </View>
    );
}

export const section: GallerySection = {title: 'Dates and times', place: 26, Content: Dates};
