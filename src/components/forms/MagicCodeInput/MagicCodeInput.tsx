import './magic-code-input.css';
import {useId, useImperativeHandle, useRef, useState} from 'react';
import type {KeyboardEvent, PointerEvent, Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FormHelpMessage} from '../FormHelpMessage';
import {View} from '@src/components/controls/View';
import {composeToString, decomposeString, deleteFromBoxes, fillBoxes, isAllDigits} from './boxes';
import {CodeBox} from './CodeBox';
import {useFocusOnStillScreen} from './useFocusOnStillScreen';
import {useTypedCode} from './useTypedCode';

export interface MagicCodeInputHandle {
    focus: () => void;
    blur: () => void;
    /** Empties every box and starts again at the first one. */
    clear: () => void;
    /** Back to the first box, as after a wrong code. One that is not whole yet goes on at its first gap. */
    resetFocus: () => void;
    /** A key of an on-screen keypad: a digit, or "<" to delete. */
    pressKey: (key: string) => void;
}

export interface MagicCodeInputProps {
    value?: string;
    /** Number of boxes. */
    maxLength?: number;
    /** Hears the code after every edit, with a space for each empty box. */
    onChangeText?: (code: string) => void;
    /** Hears the code when its last box is filled, and when Enter is pressed. */
    onFulfill?: (code: string) => void;
    /** Whether a complete code goes off without Enter. */
    shouldSubmitOnComplete?: boolean;
    /** A text or the key of one. */
    errorText?: string;
    hasError?: boolean;
    autoFocus?: boolean;
    autoComplete?: 'one-time-code' | 'off';
    /** The code comes from an on-screen keypad: the field itself need not have the focus. */
    isDisableKeyboard?: boolean;
    name?: string;
    accessibilityLabel?: string;
    testID?: string;
    ref?: Ref<MagicCodeInputHandle>;
}

/** Enter right after the last digit means the code that has just gone off. */
const RESUBMIT_DELAY = 500;

/** Boxes for the digits of a one-time code. One unseen field behind them takes what is typed, pasted or filled in. */
export function MagicCodeInput({
    value = '',
    maxLength = CONST.MAGIC_CODE_LENGTH,
    onChangeText = () => {},
    onFulfill = () => {},
    shouldSubmitOnComplete = true,
    errorText = '',
    hasError = false,
    autoFocus = true,
    autoComplete = 'one-time-code',
    isDisableKeyboard = false,
    name,
    accessibilityLabel,
    testID,
    ref,
}: MagicCodeInputProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const input = useRef<HTMLInputElement>(null);
    const errorID = useId();
    const [focusedIndex, setFocusedIndex] = useState<number>();
    /** Where the next digit goes; it outlives the focus. */
    const position = useRef(0);
    /** Whether the box for the coming focus is chosen. Otherwise it goes where the code is to be continued. */
    const isPlaced = useRef(false);
    /** What an input method has composed so far, and the code without it. */
    const composition = useRef({text: '', code: '', position: 0});
    const lastSubmit = useRef({code: '', time: 0});
    const {getBoxes, change} = useTypedCode(value, maxLength, onChangeText);
    useFocusOnStillScreen(input, autoFocus);

    const moveTo = (index: number) => {
        position.current = index;
        setFocusedIndex(index);
    };
    const focusAt = (index: number) => {
        moveTo(index);
        isPlaced.current = true;
        input.current?.focus();
        isPlaced.current = false;
    };
    const submit = (code: string) => {
        const {code: lastCode, time} = lastSubmit.current;
        if (code === lastCode && Date.now() - time < RESUBMIT_DELAY) {
            return;
        }
        lastSubmit.current = {code, time: Date.now()};
        onFulfill(code);
    };

    const type = (text: string) => {
        const digits = text.trim();
        if (!isAllDigits(digits)) {
            return;
        }
        if (digits.length >= maxLength) {
            // Whoever pastes a whole code means it, also where some of it was typed before
            position.current = 0;
        }
        const boxes = getBoxes();
        const filled = fillBoxes(boxes, position.current, digits);
        // A refused code that is typed over is a mixture of both until its last digit, also where some of it was deleted first
        const isTypedOver = lastSubmit.current.code !== '' || isAllDigits(composeToString(boxes));
        const isMixture = isTypedOver && position.current + digits.length < maxLength;
        const code = composeToString(filled.boxes);
        if (isDisableKeyboard && focusedIndex === undefined) {
            position.current = filled.position;
        } else {
            moveTo(filled.position);
        }
        change(code);
        if (shouldSubmitOnComplete && isAllDigits(code) && !isMixture) {
            submit(code);
        }
    };
    const deleteBackwards = () => {
        const boxes = getBoxes();
        if (focusedIndex === undefined && isDisableKeyboard) {
            const cut = isAllDigits(boxes[position.current] ?? '') ? position.current : Math.max(0, position.current - 1);
            focusAt(cut);
            change(composeToString(boxes.slice(0, cut)));
            return;
        }
        if (focusedIndex === undefined) {
            focusAt(0);
            return;
        }
        const rest = deleteFromBoxes(boxes, focusedIndex);
        focusAt(rest.position);
        change(composeToString(rest.boxes));
    };
    /** Nobody sees the field, so digits go into their boxes also while a Japanese input method composes them, in full width. */
    const take = (field: HTMLInputElement, isComposing: boolean) => {
        const text = field.value.normalize('NFKC');
        const {text: before, code, position: start} = composition.current;
        if (!before) {
            composition.current = {text, code: composeToString(getBoxes()), position: position.current};
        }
        // Before the last digit hands the code in: the field loses the focus by that, which ends the composing
        composition.current.text = isComposing ? text : '';
        if (!isComposing) {
            field.value = '';
        }
        if (text.startsWith(before)) {
            type(text.slice(before.length));
        } else {
            // Escape takes back several at once, a suggestion replaces them
            moveTo(start);
            change(code);
            type(text);
        }
    };
    const listenToKey = (event: KeyboardEvent<HTMLInputElement>) => {
        const index = focusedIndex ?? 0;
        if (event.nativeEvent.isComposing) {
            return;
        }
        if (event.key === 'Backspace') {
            event.preventDefault();
            deleteBackwards();
        } else if (event.key === 'ArrowLeft' || event.key === 'ArrowRight') {
            event.preventDefault();
            focusAt(event.key === 'ArrowLeft' ? Math.max(0, index - 1) : Math.min(index + 1, maxLength - 1));
        } else if (event.key === 'Enter') {
            submit(composeToString(getBoxes()));
        } else if (event.key === 'Tab') {
            const target = event.shiftKey ? index - 1 : index + 1;
            if (target >= 0 && target < maxLength) {
                event.preventDefault();
                focusAt(target);
            }
        }
    };
    const pressBox = (event: PointerEvent<HTMLDivElement>) => {
        const {left, width} = event.currentTarget.getBoundingClientRect();
        const pressed = Math.floor(((event.clientX - left) * maxLength) / Math.max(width, 1));
        const index = Math.min(Math.max(pressed, 0), maxLength - 1);
        const shown = getBoxes();
        isPlaced.current = true;
        // Who presses an empty box wants to go on with the code, and would run out of boxes further on
        moveTo(shown[index] === CONST.MAGIC_CODE_EMPTY_CHAR ? shown.indexOf(CONST.MAGIC_CODE_EMPTY_CHAR) : index);
    };

    useImperativeHandle(ref, () => ({
        focus: () => input.current?.focus(),
        blur: () => input.current?.blur(),
        clear: () => {
            focusAt(0);
            change('');
        },
        resetFocus: () => focusAt(Math.max(0, getBoxes().indexOf(CONST.MAGIC_CODE_EMPTY_CHAR))),
        pressKey: (key) => (key === '<' ? deleteBackwards() : type(key)),
    }));

    const isWrong = hasError || !!errorText;
    const boxes = decomposeString(value, maxLength);
    return (
        <View testID={testID}>
            <View style={[styles.flexRow, styles.gap2]} onPointerDown={pressBox}>
                {boxes.map((digit, index) => (
                    // The boxes are their places
                    <CodeBox key={index} digit={digit} isFocused={index === focusedIndex} isWrong={isWrong} />
                ))}
                <input
                    ref={input}
                    className={`magic-code-field ${CONST.FULLSTORY.CLASS.MASK}`}
                    name={name}
                    aria-label={[accessibilityLabel ?? translate('form.magicCode'), value.trim()].filter(Boolean).join(' ')}
                    aria-invalid={isWrong || undefined}
                    aria-describedby={errorText ? errorID : undefined}
                    inputMode={isDisableKeyboard ? 'none' : 'numeric'}
                    autoComplete={autoComplete}
                    onChange={({currentTarget, nativeEvent}) =>
                        take(currentTarget, nativeEvent instanceof InputEvent && nativeEvent.isComposing)
                    }
                    onCompositionEnd={({currentTarget}) => take(currentTarget, false)}
                    onKeyDown={listenToKey}
                    onFocus={() => {
                        if (!isPlaced.current) {
                            const firstEmpty = getBoxes().indexOf(CONST.MAGIC_CODE_EMPTY_CHAR);
                            moveTo(firstEmpty < 0 ? maxLength - 1 : firstEmpty);
                        }
                        isPlaced.current = false;
                    }}
                    onBlur={() => setFocusedIndex(undefined)}
                />
            </View>
            <FormHelpMessage nativeID={errorID} message={errorText} />
        </View>
    );
}
