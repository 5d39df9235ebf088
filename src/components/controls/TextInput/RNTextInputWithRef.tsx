import './text-input.css';
import {useEffect, useLayoutEffect, useRef, useState} from 'react';
import type {ChangeEvent, CompositionEvent, FormEvent, KeyboardEvent, RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {moveSelectionToEnd} from '@src/libs/focus/textFields';
import {setText} from '@src/libs/text/pasteText';
import type {TextField} from '@src/libs/text/pasteText';
import {toCSS} from '@src/styles';
import {TypingHistory} from './TypingHistory';
import type {InnerTextInputProps, TextInputElement} from './types';

const INPUT_MODES = {
    default: undefined,
    'decimal-pad': 'decimal',
    'number-pad': 'numeric',
    numeric: 'decimal',
    'phone-pad': 'tel',
    'email-address': 'email',
    url: 'url',
} as const;

/** Fields for numbers and addresses, also one with a keypad of its own, which needs none of the system. */
const NARROW_MODES = new Set<InnerTextInputProps['inputMode']>(['decimal', 'numeric', 'tel', 'email', 'none']);

/** Input methods of East Asia write digits and "＠" in full width, and a full stop of their own. */
const narrow = (text: string) => text.normalize('NFKC').replaceAll('。', '.');

/** Back, forth, or neither. */
function getHistoryStep({key, ctrlKey, metaKey, altKey, shiftKey}: KeyboardEvent<HTMLElement>) {
    if (altKey || ctrlKey === metaKey) {
        return undefined;
    }
    const letter = key.toLowerCase();
    if (letter === 'z') {
        return shiftKey ? 1 : -1;
    }
    return letter === 'y' && ctrlKey ? 1 : undefined;
}

function addOperations(element: HTMLInputElement | HTMLTextAreaElement, isComposing: Readonly<RefObject<boolean>>): TextInputElement {
    if (element instanceof HTMLTextAreaElement) {
        // React writes each new text there too, and the browser would then take back one letter at a time
        Object.defineProperty(element, 'defaultValue', {configurable: true, get: () => element.value, set: () => {}});
    }
    return Object.assign(element, {
        isFocused: () => document.activeElement === element,
        isComposing: () => isComposing.current,
        clear: () => setText(element, ''),
    });
}

/** A bare text field of one or several lines. */
export function RNTextInputWithRef({
    value,
    onChangeText,
    composedText,
    onComposedTextChange,
    selection,
    onSelectionChange,
    onKeyPress,
    onSubmitEditing,
    multiline = false,
    submitBehavior = multiline ? 'newline' : 'submit',
    numberOfLines,
    keyboardType = 'default',
    inputMode = INPUT_MODES[keyboardType],
    autoCorrect = true,
    // The browser would keep what is typed on disk, also what belongs to an account or a card
    autoComplete = 'off',
    selectTextOnFocus = false,
    secureTextEntry = false,
    placeholderTextColor,
    accessibilityLabel,
    testID,
    forwardedFSClass = CONST.FULLSTORY.CLASS.MASK,
    onFocus,
    style,
    ref,
    ...props
}: InnerTextInputProps) {
    const element = useRef<TextInputElement>(null);
    const [history] = useState(() => new TypingHistory());
    const isComposing = useRef(false);

    // A longer text is written on at its end, where the browser would begin before it. No layout effect: those run again when a page that
    // was covered comes back, and the caret has moved on by then.
    useEffect(() => {
        if (multiline && element.current) {
            moveSelectionToEnd(element.current);
        }
    }, [multiline]);
    const lastSelection = useRef<typeof selection>(undefined);
    useLayoutEffect(() => {
        if (selection && selection !== lastSelection.current) {
            lastSelection.current = selection;
            const {start, end = start} = selection;
            const isThere = element.current?.selectionStart === start && element.current.selectionEnd === end;
            // The browser takes a row of letters back in one step only if nobody sets the caret between them
            if (!isComposing.current && !isThere) {
                element.current?.setSelectionRange(start, end);
            }
        }
    }, [selection]);
    useLayoutEffect(() => {
        // What an input method is still at is no text of its own yet
        if (element.current && !isComposing.current) {
            history.follow(element.current);
        }
    }, [history, value, composedText]);

    const attach = (node: HTMLInputElement | HTMLTextAreaElement | null) => {
        element.current = node && addOperations(node, isComposing);
        if (typeof ref === 'function') {
            return ref(element.current);
        }
        if (ref) {
            ref.current = element.current;
        }
        return undefined;
    };

    const listenToKey = (event: KeyboardEvent<HTMLElement>) => {
        if (element.current) {
            history.notice(element.current);
        }
        // Enter, Escape and the arrows are those of an input method while it composes
        if (event.nativeEvent.isComposing) {
            return;
        }
        onKeyPress?.(event);
        const historyStep = getHistoryStep(event);
        if (historyStep && !event.defaultPrevented && !props.readOnly && element.current && history.move(element.current, historyStep)) {
            event.preventDefault();
            return;
        }
        const isSubmit = event.key === 'Enter' && !event.shiftKey && submitBehavior !== 'newline';
        if (!isSubmit || event.defaultPrevented) {
            return;
        }
        if (multiline) {
            event.preventDefault();
        }
        if (event.repeat) {
            return;
        }
        onSubmitEditing?.(event);
        if (submitBehavior === 'blurAndSubmit') {
            event.currentTarget.blur();
        }
    };

    const isNarrow = NARROW_MODES.has(inputMode);
    const changeText = (field: HTMLInputElement | HTMLTextAreaElement, event: Event) => {
        history.hear(field, event);
        const text = isNarrow ? narrow(field.value) : field.value;
        if (text !== field.value) {
            // A text that is set from outside would take the caret to its end. "⑩" becomes two digits.
            const caret = narrow(field.value.slice(0, field.selectionStart ?? undefined)).length;
            field.value = text;
            field.setSelectionRange(caret, caret);
        }
        onChangeText?.(text);
    };
    const elementStyle = {...toCSS(style), '--placeholder-color': placeholderTextColor};
    const shared = {
        ...props,
        value: composedText ?? value,
        inputMode,
        autoCorrect: autoCorrect ? undefined : 'off',
        autoComplete,
        'aria-label': accessibilityLabel,
        'data-testid': testID,
        className: `text-input ${forwardedFSClass}`,
        style: elementStyle,
        dir: 'auto',
        onChange: ({currentTarget, nativeEvent}: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => {
            // A composition that code breaks off has no other end
            isComposing.current = nativeEvent instanceof InputEvent && nativeEvent.isComposing;
            onComposedTextChange?.(isComposing.current ? currentTarget.value : undefined);
            if (!isComposing.current || !isNarrow || !onComposedTextChange) {
                changeText(currentTarget, nativeEvent);
            }
        },
        onCompositionStart: ({currentTarget}: CompositionEvent<HTMLInputElement | HTMLTextAreaElement>) => {
            isComposing.current = true;
            onComposedTextChange?.(currentTarget.value);
        },
        onCompositionEnd: ({currentTarget, nativeEvent}: CompositionEvent<HTMLInputElement | HTMLTextAreaElement>) => {
            isComposing.current = false;
            if (onComposedTextChange) {
                onComposedTextChange(undefined);
                changeText(currentTarget, nativeEvent);
            } else {
                history.hear(currentTarget, nativeEvent);
                history.follow(currentTarget);
            }
        },
        onKeyDown: listenToKey,
        onBeforeInput: ({currentTarget}: FormEvent<TextField>) => history.prepare(currentTarget),
        onSelect: ({currentTarget}: {currentTarget: HTMLInputElement | HTMLTextAreaElement}) => {
            if (composedText === undefined || !isNarrow) {
                onSelectionChange?.({start: currentTarget.selectionStart ?? 0, end: currentTarget.selectionEnd ?? 0});
            }
        },
        onFocus: (event: Parameters<NonNullable<typeof onFocus>>[0]) => {
            onFocus?.(event);
            if (selectTextOnFocus) {
                element.current?.select();
            }
        },
    };
    if (multiline) {
        return <textarea {...shared} ref={attach} rows={numberOfLines ?? 1} />;
    }
    return <input {...shared} ref={attach} type={secureTextEntry ? 'password' : 'text'} />;
}
