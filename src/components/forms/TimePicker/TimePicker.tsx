/*
 * Lets the user type a time into separate fields and submits it as text. Each keystroke passes
 * through the field's rule from timeRules, which either refuses it or returns the new text and
 * caret. The component then stores the text, places the caret, and moves the focus on when a
 * two-digit field is full. Texts, period and carets are held in state, while the input elements
 * and the last key are in refs. On saving, the time may first be checked against the present, and
 * a time that fails is not submitted.
 */
import {Fragment, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {FormHelpMessage} from '../FormHelpMessage';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {PeriodSwitch} from './PeriodSwitch';
import {readTime, writeTime} from './readTime';
import type {Time} from './readTime';
import {handleHourChange, handleMillisecondsChange, handleMinutesChange, handleSecondsChange} from './timeRules';

export interface TimePickerProps {
    /** The time to start from, alone or after its date. */
    defaultValue?: string;
    /** Gets "03:30 PM", or with the full format "15:30:00.000". */
    onSubmit: (time: string) => void;
    /** Adds seconds and milliseconds. */
    showFullFormat?: boolean;
    /**
     * Off skips the check on saving altogether. The time is compared with the present only if this
     * and the next flag are both on.
     */
    shouldValidate?: boolean;
    /** Whether the time must lie ahead, on the day of `defaultValue`. */
    shouldValidateFutureTime?: boolean;
    /** Whether the hours take the focus at once. */
    autoFocus?: boolean;
    /** Stands above the fields, which then keep to the top of their space. */
    heading?: string;
}

type FieldName = Exclude<keyof Time, 'period'>;

interface Field {
    name: FieldName;
    unit: 'hour' | 'minute' | 'second' | 'millisecond';
    /**
     * The four rules share one signature, so the fields can be handled alike: no result means the
     * input is refused, otherwise there is a text, a caret and perhaps a period.
     */
    change: typeof handleHourChange;
    /** Stands between this field and the one before. */
    sign: string;
}

/**
 * The order matters: it is the order on screen, the path of the focus, and the reason why the
 * short form can take the first two.
 */
const FIELDS: readonly Field[] = [
    {name: 'hours', unit: 'hour', change: handleHourChange, sign: ''},
    {name: 'minutes', unit: 'minute', change: handleMinutesChange, sign: ':'},
    {name: 'seconds', unit: 'second', change: handleSecondsChange, sign: ':'},
    {name: 'milliseconds', unit: 'millisecond', change: handleMillisecondsChange, sign: '.'},
];
const START = {start: 0, end: 0};

/** The word for a unit, as "minutes". */
function getUnitName(locale: string, unit: Field['unit']) {
    // Formats the number ten merely to get the plural, then picks out the word: English "10
    // minutes" gives "minutes". If a locale yields no unit part, the plain English unit name
    // serves.
    const parts = new Intl.NumberFormat(locale, {style: 'unit', unit, unitDisplay: 'long'}).formatToParts(10);
    return parts.find(({type}) => type === 'unit')?.value ?? unit;
}

/** A time of day. Each field overwrites digit by digit, and hands on to the next one when it is complete. */
export function TimePicker({
    defaultValue = '',
    onSubmit,
    showFullFormat = false,
    shouldValidate = true,
    shouldValidateFutureTime = true,
    autoFocus = true,
    heading,
}: TimePickerProps) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    // Read once at mounting. A later change of defaultValue does not reset the fields, though
    // submit still takes its day from the new one.
    const [time, setTime] = useState(() => readTime(defaultValue));
    // The carets are controlled from here, because a rule decides where the caret goes after
    // overwriting. All four fields have an entry, even when only two are shown.
    const [selections, setSelections] = useState({hours: START, minutes: START, seconds: START, milliseconds: START});
    const [isInThePast, setIsInThePast] = useState(false);
    const inputs = useRef<Partial<Record<FieldName, TextInputElement | null>>>({});
    // A ref, since a key must be readable in the change that it causes and needs no rendering of
    // its own.
    const lastKey = useRef('');
    const fields = showFullFormat ? FIELDS : FIELDS.slice(0, 2);

    // Takes the whole text the input would now hold. The rule compares it with the stored text,
    // the selection and the last key to work out what was meant.
    const change = ({name, change: applyRule}: Field, index: number, newText: string) => {
        const selection = selections[name];
        const result = applyRule({text: time[name], selection, newText, lastKey: lastKey.current});
        if (!result) {
            // A new object puts the caret back to where it was
            setSelections({...selections, [name]: {...selection}});
            return;
        }
        // The message concerned the old time. An accepted change withdraws it until the next
        // attempt to save, while a refused one leaves it standing.
        setIsInThePast(false);
        const caret = {start: result.caret, end: result.caret};
        // A caret at 2 means that both digits are in. The last field shown has no successor, so
        // the focus stays there: the minutes in the short form, the milliseconds in the full one.
        const next = result.caret === 2 && name !== 'milliseconds' ? fields[index + 1] : undefined;
        // Both zeros have been typed: one may begin "09", and an emptied field holds two
        const isMidnight = name === 'hours' && result.text === '00' && !!next;
        // "00" with the caret at 2 turns 3 PM into midnight, which is submitted as "12:30 AM"
        // after "30". Otherwise the rule's period wins, as when "15" means PM, and without one the
        // present period stays, so "09" remains PM.
        setTime({...time, [name]: result.text, period: isMidnight ? CONST.TIME_PERIOD.AM : (result.period ?? time.period)});
        // The next field starts with its caret in front, so that the digits typed there overwrite
        // it from the beginning.
        setSelections({...selections, [name]: caret, ...(next && {[next.name]: {...START}})});
        if (next) {
            inputs.current[next.name]?.focus();
        }
    };

    const submit = () => {
        // Written in the format the caller asked for. The check below uses the short form in
        // either case and so disregards seconds and milliseconds.
        const text = writeTime(time, showFullFormat);
        if (shouldValidate && shouldValidateFutureTime) {
            // Takes the date out of defaultValue, as "2026-10-14" from "2026-10-14 15:00:00". With
            // a time alone there is no date, and today is assumed.
            const day = /\d{4}-\d{2}-\d{2}/.exec(defaultValue)?.[0] ?? DateUtils.extractDate(DateUtils.getStartOfToday());
            const dateTimeString = DateUtils.combineDateAndTime(writeTime(time, false), day);
            // A time less than a minute ahead is refused as well. The picker then shows the
            // message and onSubmit is not called.
            if (!DateUtils.isTimeAtLeastOneMinuteInFuture({dateTimeString})) {
                setIsInThePast(true);
                return;
            }
        }
        onSubmit(text);
    };

    return (
        <View style={styles.flex1}>
            <View style={[styles.flex1, styles.ph5, styles.pb5, !heading && [styles.justifyContentCenter, styles.alignItemsCenter]]}>
                {!!heading && (
                    <Text role="heading" aria-level={2} style={[styles.textLabelSupporting, styles.mb2]}>
                        {heading}
                    </Text>
                )}
                <View role="group" accessibilityLabel={translate('statusPage.time')} style={[styles.flexRow, styles.alignItemsCenter]}>
                    {fields.map((field, index) => (
                        <Fragment key={field.name}>
                            {!!field.sign && (
                                <Text aria-hidden style={[styles.textHeadlineH2, styles.ph1]}>
                                    {field.sign}
                                </Text>
                            )}
                            <TextInput
                                ref={(element) => {
                                    // React sets this to null when a field goes, which is why
                                    // focusing it is optional.
                                    inputs.current[field.name] = element;
                                }}
                                accessibilityLabel={getUnitName(preferredLocale, field.unit)}
                                autoFocus={autoFocus && index === 0}
                                inputMode="numeric"
                                containerStyles={{width: field.name === 'milliseconds' ? 56 : 48}}
                                inputStyle={[styles.textHeadlineH2, styles.textAlignCenter, styles.ph0]}
                                value={time[field.name]}
                                selection={selections[field.name]}
                                onKeyPress={({key}) => {
                                    // Has to be noted before onChangeText runs, as change passes
                                    // it to the rule.
                                    lastKey.current = key;
                                }}
                                onSelectionChange={(selection) => setSelections((current) => ({...current, [field.name]: selection}))}
                                onChangeText={(newText) => change(field, index, newText)}
                            />
                        </Fragment>
                    ))}
                    <View style={styles.pl2}>
                        <PeriodSwitch
                            label={`${CONST.TIME_PERIOD.AM} / ${CONST.TIME_PERIOD.PM}`}
                            value={time.period}
                            onChange={(period) => {
                                setIsInThePast(false);
                                // Only the half of the day changes: the digits stay, so 03:30 PM
                                // becomes 03:30 AM.
                                setTime({...time, period});
                            }}
                        />
                    </View>
                </View>
                {isInThePast && <FormHelpMessage isAnswer message="common.error.timeInPast" style={styles.mt3} />}
            </View>
            <FixedFooter>
                <Button success large pressOnEnter text={translate('common.save')} onPress={submit} />
            </FixedFooter>
        </View>
    );
}
