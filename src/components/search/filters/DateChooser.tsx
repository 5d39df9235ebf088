/*
 * Keeps a draft of the chosen dates and draws it as a list of periods and bounds, or as a calendar
 * for one bound. The hook holds the state and DateChooser shows it, so the owner of the hook can
 * place its own buttons around the chooser. A day picked in the calendar stays in a draft of its
 * own until keepDay merges it into the values.
 */
import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {CalendarPicker} from '@src/components/forms/DatePicker';
import {MenuItem} from '@src/components/lists/MenuItem';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {DATE_MODIFIER_LABELS, DATE_MODIFIERS, describeDate, isDatePreset, isDay} from '@src/libs/search/filters';
import type {DateModifier, DatePreset, DateValues} from '@src/libs/search/filters';

/** The dates that are being chosen, and the one of them whose calendar is open. */
export function useDateChoice(start: DateValues) {
    // The start values are read at the first render only; later changes to them do not reach the
    // draft.
    const [values, setValues] = useState(start);
    const [modifier, setModifier] = useState<DateModifier>();
    const [day, setDay] = useState<string>();
    const close = () => setModifier(undefined);
    const closeWith = (changed: DateValues) => {
        setValues({...values, ...changed});
        close();
    };
    // open sets the day anew each time, so a day left over from a calendar closed without keeping
    // it does not return. A named period is not a day, so the calendar then starts empty. In
    // keepDay the period is removed before the day is written: if the bound is 'On' itself, the
    // day still wins. Without a picked day nothing changes.
    return {
        values,
        setValues,
        modifier,
        day,
        setDay,
        close,
        open: (name: DateModifier) => {
            setDay(isDay(values[name]) ? values[name] : undefined);
            setModifier(name);
        },
        // Days take the place of a named period
        keepDay: () => closeWith(modifier && day ? {...(isDatePreset(values.On) && {On: undefined}), [modifier]: day} : {}),
        clearDay: () => closeWith(modifier ? {[modifier]: undefined} : {}),
    };
}

interface DateChooserProps {
    choice: ReturnType<typeof useDateChoice>;
    presets: readonly DatePreset[];
}

/** Chooses a period by its name, or days that bound it. */
export function DateChooser({choice: {values, setValues, modifier, day, setDay, open}, presets}: DateChooserProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    if (modifier) {
        return (
            <View style={styles.ph4}>
                <CalendarPicker value={day} onSelected={setDay} />
            </View>
        );
    }
    // Pressing a period replaces all values, days included, and pressing the selected one again
    // empties them.
    return (
        <>
            {presets.map((preset) => (
                <MenuItem
                    key={preset}
                    title={translate(`search.datePresets.${preset}`)}
                    isSelected={values.On === preset}
                    onPress={() => setValues(values.On === preset ? {} : {On: preset})}
                />
            ))}
            {DATE_MODIFIERS.map((name) => {
                // A period that is already marked in the list above is not repeated beside 'On';
                // one that is not among the presets is still described there.
                const date = name === 'On' && presets.some((preset) => preset === values.On) ? undefined : values[name];
                return (
                    <MenuItem
                        key={name}
                        title={translate(DATE_MODIFIER_LABELS[name])}
                        rightLabel={date && consult(() => describeDate(date, translate))}
                        shouldShowRightIcon
                        onPress={() => open(name)}
                    />
                );
            })}
        </>
    );
}
