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
import type {TextInputElement, TextInputProps} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {setText} from '@src/libs/text/pasteText';
import {FormContext} from '../Form/FormContext';
import {CalendarPicker, findShownDay} from './CalendarPicker/CalendarPicker';
import {TypingOverCalendar} from './TypingOverCalendar';
import {isWholeDate, isWithinBounds, readTypedDate, selectReplaced} from './typedDate';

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
/** An input method gives no key another name than "Process". */
const DIGIT_KEY = /^(\d|Process)$/;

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
    ref,
    ...props
}: DatePickerProps) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const field = useRef<HTMLDivElement>(null);
    const input = useRef<TextInputElement>(null);
    const calendar = useRef<HTMLDivElement>(null);
    const calendarID = useId();
    const [ownValue, setOwnValue] = useState(defaultValue);
    const [position, setPosition] = useState<WindowPosition>();
    const [isOpen, setIsOpen] = useState(false);
    /** The text as it was typed, with the day that it stands for, if any. */
    const [typed, setTyped] = useState({text: '', day: ''});
    const [isTyping, setIsTyping] = useState(false);
    const shownValue = value ?? ownValue;
    const isWrong = !!typed.text && !typed.day;
    const shownText = isWrong || typed.day === shownValue ? typed.text : shownValue;
    const form = use(FormContext);

    /** The day that a text stands for, or why there is none to choose. */
    const read = (text: string): {day: string; error?: string} => {
        const day = readTypedDate(text, preferredLocale);
        const isChoosable = day && isWithinBounds(day, minDate, maxDate);
        return isChoosable ? {day} : {day: '', error: (day && getDayError?.(day)) || 'common.error.dateInvalid'};
    };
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
    const take = (text: string) => {
        const {day, error} = read(text);
        setIsTyping(true);
        setTyped({text, day});
        setOwnValue(day);
        if (inputID) {
            form?.setTextError(inputID, text && error);
        }
        onInputChange?.(day);
    };
    const listenToKey = (event: KeyboardEvent<HTMLElement>) => {
        if (DIGIT_KEY.test(event.key)) {
            selectReplaced(input.current);
        }
        // After typing or choosing, Enter is the form's, and a blank belongs to a date that is begun and not whole yet
        const isTaken = isTyping && (event.key === 'Enter' || (event.key === ' ' && !!shownText && !isWholeDate(shownText)));
        if (OPENING_KEYS.has(event.key) && !isTaken) {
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
                    ref={mergeRefs(input, ref)}
                    disabled={disabled}
                    icon={icons.calendar}
                    value={shownText}
                    errorText={isWrong && (!isTyping || isWholeDate(shownText)) ? consult(() => read(shownText).error) : props.errorText}
                    inputMode={CONST.INPUT_MODE.NUMERIC}
                    role={CONST.ROLE.COMBOBOX}
                    aria-haspopup="dialog"
                    aria-expanded={isOpen}
                    aria-controls={isOpen ? calendarID : undefined}
                    onInputChange={take}
                    onKeyPress={listenToKey}
                    onPaste={() => selectReplaced(input.current, true)}
                    onBlur={() => {
                        // Whoever looks into another window, such as for the year, goes on typing afterwards
                        if (document.activeElement === input.current) {
                            return;
                        }
                        if (input.current && typed.day && shownText !== shownValue) {
                            // As if it had been typed so, which can be taken back
                            setText(input.current, shownValue);
                        }
                        setIsTyping(false);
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
                    <TypingOverCalendar field={input} onType={() => setIsOpen(false)} />
                    <CalendarPicker
                        value={shownValue}
                        minDate={minDate}
                        maxDate={maxDate}
                        onSelected={(day) => {
                            if (input.current) {
                                // As if it had been typed, which can be taken back, and Enter goes on from there
                                setText(input.current, day);
                            }
                            setIsTyping(true);
                            close();
                        }}
                    />
                </View>
            </Modal>
        </>
    );
}
