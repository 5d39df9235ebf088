/*
 * Passes its props on to BaseTextInputWithSymbol, but on a click reads the caret from the input
 * and reports it through onSelectionChange.
 */
import {BaseTextInputWithSymbol} from './BaseTextInputWithSymbol';
import type {TextInputWithSymbolProps} from './BaseTextInputWithSymbol';

/** An amount's field that also tells when a click has only moved the caret. */
export function TextInputWithSymbol({onSelectionChange, onClick, ...props}: TextInputWithSymbolProps) {
    return (
        <BaseTextInputWithSymbol
            {...props}
            onSelectionChange={onSelectionChange}
            onClick={(event) => {
                const field = event.currentTarget;
                if (field instanceof HTMLInputElement) {
                    onSelectionChange?.({start: field.selectionStart ?? 0, end: field.selectionEnd ?? 0});
                }
                // Comes last, so that the caller's handler runs after the new caret is reported.
                onClick?.(event);
            }}
        />
    );
}
