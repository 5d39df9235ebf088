/*
 * Lets a change through to its owner only when the mask accepts it and the result differs from
 * `value`. Each new text goes through `readText` and then `applyMask`. When nothing comes of it,
 * the caret last reported by the inner field is handed back down as its selection.
 */
import {useRef, useState} from 'react';
import {applyMask} from './mask';
import {RNTextInputWithRef} from './RNTextInputWithRef';
import type {InnerTextInputProps, MaskProps, TextSelection} from './types';

/** A text field that takes only what fits its mask. What doesn't fit changes neither the text nor the caret. */
export function RNMaskedTextInputWithRef({
    mask,
    customNotations,
    allowedKeys,
    validationRegex,
    readText = (text) => text,
    value = '',
    onChangeText,
    onSelectionChange,
    selection,
    ...props
}: InnerTextInputProps & MaskProps) {
    const caret = useRef<TextSelection>({start: value.length});
    const [restored, setRestored] = useState<TextSelection>();

    return (
        <RNTextInputWithRef
            {...props}
            value={value}
            selection={restored ?? selection}
            onSelectionChange={(next) => {
                caret.current = next;
                onSelectionChange?.(next);
            }}
            onChangeText={(text) => {
                const masked = applyMask(readText(text, value), {mask, customNotations, allowedKeys, validationRegex});
                if (masked === undefined || masked === value) {
                    // The copy matters: the inner field sets a selection only when it is another
                    // object than the last one, so a second refusal at the same caret would
                    // otherwise go unnoticed.
                    setRestored({...caret.current});
                    return;
                }
                setRestored(undefined);
                onChangeText?.(masked);
            }}
        />
    );
}
