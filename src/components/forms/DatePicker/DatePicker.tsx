import {use, useId, useRef, useState} from 'react';
import type {KeyboardEvent} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useAfterResize} from '@src/hooks/layout/useAfterResize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Modal} from '@src/components/layers/Modal';
import type {WindowPosition} from '@src/components/layers/Modal';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps, TextSelection} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormContext} from '../Form/FormContext';
import {CalendarPicker, findShownDay} from './CalendarPicker/CalendarPicker';
import {editTypedDate, isChoosableDay, readTypedDate} from './typedDate';
import {useTypingOverCalendar} from './useTypingOverCalendar';

export interface DatePickerProps extends Pick<
    TextInputProps,
    | 'inputID'
    | 'label'
    | 'placeholder'
    | 'autoFocus'
    | 'errorText'
    | 'hint'
    | 'disabled'
    | 'accessibilityLabel'
    | 'name'
    | 'testID'
    | 'ref'
    | 'onSubmitEditing'
> {
    /** The chosen day, as "yyyy-MM-dd"; without it the field keeps its own. */
    value?: string;
    defaultValue?: string;
    onInputChange?: (day: string) => void;
    onBlur?: () => void;
    /** The earliest and the latest day that can be chosen. */
    minDate?: Date;
    maxDate?: Date;
    /** Says why a typed day can't be taken, as a text or the key of one. */
    getDayError?: (day: string) => string | undefined;
}

const CALENDAR_HEIGHT = 100 + CONST.MAX_CALENDAR_PICKER_ROWS * CONST.CALENDAR_PICKER_DAY_HEIGHT;
const OPENING_KEYS = new Set(['Enter', ' ', 'ArrowDown']);

/** Below the field, above it where there is no room, and always inside the window. */
function getCalendarPosition(field: HTMLElement): WindowPosition {
    const {left, top, bottom} = field.getBoundingClientRect();
    const gap = variables.popoverMenuPadding;
    const horizontal = {left: Math.max(Math.min(left, window.innerWidth - CONST.POPOVER_DROPDOWN_WIDTH - gap), gap)};
    if (bottom + gap + CALENDAR_HEIGHT <= window.innerHeight) {
        return {...horizontal, top: bottom + gap};
    }
    if (top - gap - CALENDAR_HEIGHT >= 0) {
        return {...horizontal, bottom: window.innerHeight - top + gap};
    }
    return {...horizontal, bottom: gap};
}

/** A date, typed or chosen from a calendar. */
export function DatePicker({
    inputID,
    value,
    defaultValue = '',
    onInputChange,
    onBlur,
    minDate,
    maxDate,
    getDayError,
    disabled = false,
    ...props
}: DatePickerProps) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const field = useRef<HTMLDivElement>(null);
    const calendar = useRef<HTMLDivElement>(null);
    const calendarID = useId();
    const [ownValue, setOwnValue] = useState(defaultValue);
    const [position, setPosition] = useState<WindowPosition>();
    const [isOpen, setIsOpen] = useState(false);
    /** What is being typed, as long as it is no day. */
    const [typed, setTyped] = useState<string>();
    const [isTyping, setIsTyping] = useState(false);
    const [selection, setSelection] = useState<TextSelection>();
    const shownValue = value ?? ownValue;
    const form = use(FormContext);

    /** The day that a typed text stands for, if it can be chosen. */
    const readDay = (text: string) => {
        const day = readTypedDate(text, preferredLocale);
        return day && isChoosableDay(day, minDate, maxDate) ? day : undefined;
    };
    const getTypedError = (text: string) => (readDay(text) ? undefined : getDayError?.(text) || 'common.error.dateInvalid');
    const open = () => {
        if (field.current && !disabled) {
            setPosition(getCalendarPosition(field.current));
            setIsOpen(true);
        }
    };
    useAfterResize(isOpen, () => setPosition(field.current ? getCalendarPosition(field.current) : undefined));
    const close = () => {
        setIsOpen(false);
        onBlur?.();
    };
    /** Takes a day, or nothing together with a text that is none. A short date comes with both, since more digits may follow. */
    const choose = (day: string, text?: string) => {
        setTyped(text);
        setOwnValue(day);
        if (inputID) {
            form?.setTextError(inputID, text && getTypedError(text));
        }
        onInputChange?.(day);
    };
    const type = (text: string, caret = text.length) => {
        const {text: day, caret: nextCaret} = editTypedDate(text, caret, typed || shownValue, preferredLocale);
        setSelection({start: nextCaret});
        const chosen = readDay(day);
        setIsTyping(true);
        choose(chosen ?? '', chosen === day ? undefined : day);
    };
    const typedOver = useTypingOverCalendar(field, isOpen, () => setIsOpen(false));
    const openByKey = (event: KeyboardEvent<HTMLElement>) => {
        // After typing, Enter is the form's
        if (OPENING_KEYS.has(event.key) && !(isTyping && event.key === 'Enter')) {
            event.preventDefault();
            event.stopPropagation();
            open();
        }
    };

    return (
        <>
            <View ref={field} onClick={open}>
                <TextInput
                    placeholder={translate('common.dateFormat')}
                    {...props}
                    disabled={disabled}
                    icon={icons.calendar}
                    value={typed || shownValue}
                    errorText={
                        typed && (!isTyping || typed.length === CONST.DATE.FNS_FORMAT_STRING.length)
                            ? consult(() => getTypedError(typed))
                            : props.errorText
                    }
                    inputMode={CONST.INPUT_MODE.NUMERIC}
                    role={CONST.ROLE.COMBOBOX}
                    aria-haspopup="dialog"
                    aria-expanded={isOpen}
                    aria-controls={isOpen ? calendarID : undefined}
                    selection={selection}
                    onInputChange={(text) => type(text, field.current?.querySelector('input')?.selectionStart ?? undefined)}
                    onKeyPress={openByKey}
                    onFocus={() => {
                        if (typedOver.current !== undefined) {
                            // Whoever gives the focus back selects the text: the next change would replace it all
                            queueMicrotask(() => setSelection((current) => current && {...current}));
                        }
                    }}
                    onBlur={() => {
                        setIsTyping(false);
                        if (typed && readDay(typed)) {
                            setTyped(undefined);
                        }
                        // The calendar takes the focus and gives it back: the field is left only with the calendar closed
                        if (!isOpen) {
                            onBlur?.();
                        }
                    }}
                />
            </View>
            <Modal
                type={isSmallScreenWidth ? CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED : CONST.MODAL.MODAL_TYPE.POPOVER}
                popoverAnchorPosition={position}
                isVisible={isOpen}
                initialFocus={() => findShownDay(calendar.current) ?? false}
                onClose={close}
                accessibilityLabel={props.label ?? props.accessibilityLabel ?? translate('common.date')}
            >
                <View
                    ref={calendar}
                    nativeID={calendarID}
                    style={[styles.ph4, styles.pv2, !isSmallScreenWidth && {width: CONST.POPOVER_DROPDOWN_WIDTH}]}
                >
                    <CalendarPicker
                        value={shownValue}
                        minDate={minDate}
                        maxDate={maxDate}
                        onSelected={(day) => {
                            choose(day);
                            close();
                        }}
                    />
                </View>
            </Modal>
        </>
    );
}
