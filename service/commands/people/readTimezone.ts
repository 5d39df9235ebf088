import type {Call} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';

/** The time zone that a command carries; nothing for one that no clock knows, since other people's clients draw it. */
export function readTimezone({json}: Call<'timezone'>) {
    const {selected, automatic} = fieldsAt(json('timezone'));
    try {
        new Intl.DateTimeFormat('en', {timeZone: textOf(selected)}).format();
        return {selected, automatic: !!automatic};
    } catch {
        return undefined;
    }
}
