/*
 * Shows the time of a stored day as a form row and opens a TimePicker in the row's pane to change
 * it. The picker returns only a time, which is joined to the day in value before the form hears of
 * it.
 */
import {isValid, parseISO} from 'date-fns';
import type {Ref} from 'react';
import {TimePicker} from '@src/components/forms/TimePicker';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {formatDate} from '@src/libs/formats/formatDate';
import {useRule} from '@src/hooks/useRule';
import {RowWithPane} from './RowWithPane';

interface TimeModalPickerProps {
    /** A day with its time. */
    value?: string;
    label: string;
    errorText?: string;
    /** Gets the same day with the new time. */
    onInputChange?: (value: string) => void;
    ref?: Ref<HTMLDivElement>;
}

/** A form's row for a time of day. */
export function TimeModalPicker({value = '', label, errorText, onInputChange, ref}: TimeModalPickerProps) {
    // Text that is no date yields an invalid Date and does not throw, so the row simply goes
    // without a title.
    const moment = parseISO(value);
    const consult = useRule();
    return (
        <RowWithPane
            ref={ref}
            description={label}
            title={isValid(moment) ? consult(() => formatDate(moment, 'hh:mm a')) : undefined}
            errorText={errorText}
        >
            {(close) => (
                <TimePicker
                    defaultValue={value}
                    shouldValidateFutureTime={false}
                    onSubmit={(time) => {
                        // The picker's "03:30 PM" replaces only the time in value. The pane closes
                        // after the form has been told.
                        onInputChange?.(DateUtils.combineDateAndTime(time, value));
                        close();
                    }}
                />
            )}
        </RowWithPane>
    );
}
