import './text-input.css';
import {useLayoutEffect, useRef} from 'react';
import type {KeyboardEvent} from 'react';
import CONST from '@src/constants/CONST';
import {toCSS} from '@src/styles';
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

/** Empties the element in a way that its change handler hears of. */
function clear(element: HTMLInputElement | HTMLTextAreaElement) {
    element.setRangeText('', 0, element.value.length, 'end');
    element.dispatchEvent(new Event('input', {bubbles: true}));
}

function addOperations(element: HTMLInputElement | HTMLTextAreaElement): TextInputElement {
    return Object.assign(element, {isFocused: () => document.activeElement === element, clear: () => clear(element)});
}

/** A bare text field of one or several lines. */
export function RNTextInputWithRef({
    value,
    onChangeText,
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

    useLayoutEffect(() => {
        if (selection) {
            element.current?.setSelectionRange(selection.start, selection.end ?? selection.start);
        }
    }, [selection]);

    const attach = (node: HTMLInputElement | HTMLTextAreaElement | null) => {
        element.current = node && addOperations(node);
        if (typeof ref === 'function') {
            return ref(element.current);
        }
        if (ref) {
            ref.current = element.current;
        }
        return undefined;
    };

    const listenToKey = (event: KeyboardEvent<HTMLElement>) => {
        onKeyPress?.(event);
        const isSubmit = event.key === 'Enter' && !event.shiftKey && !event.nativeEvent.isComposing && submitBehavior !== 'newline';
        if (!isSubmit || event.defaultPrevented) {
            return;
        }
        if (multiline) {
            event.preventDefault();
        }
        onSubmitEditing?.(event);
        if (submitBehavior === 'blurAndSubmit') {
            event.currentTarget.blur();
        }
    };

    const elementStyle = {...toCSS(style), '--placeholder-color': placeholderTextColor};
    const shared = {
        ...props,
        value,
        inputMode,
        autoCorrect: autoCorrect ? undefined : 'off',
        'aria-label': accessibilityLabel,
        'data-testid': testID,
        className: `text-input ${forwardedFSClass}`,
        style: elementStyle,
        onChange: (event: {currentTarget: {value: string}}) => onChangeText?.(event.currentTarget.value),
        onKeyDown: listenToKey,
        onSelect: ({currentTarget}: {currentTarget: HTMLInputElement | HTMLTextAreaElement}) => {
            onSelectionChange?.({start: currentTarget.selectionStart ?? 0, end: currentTarget.selectionEnd ?? 0});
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
