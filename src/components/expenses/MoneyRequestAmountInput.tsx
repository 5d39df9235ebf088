/*
 * Wraps the amount form around a number that the parent owns, keeping the typed text in state of
 * its own. Typing updates that text and tells the parent; a changed amount comes back formatted
 * and replaces the text, unless the props ask to leave it alone. This is what lets half-typed text
 * differ from its formatted form.
 */
import {useState} from 'react';
import type {Ref} from 'react';
import {AmountForm} from '@src/components/forms/AmountForm';
import type {AmountFormProps, NumberFormHandle} from '@src/components/forms/AmountForm';
import CONST from '@src/constants/CONST';
import {convertToFrontendAmountAsString} from '@src/libs/formats/CurrencyUtils';
import {useRule} from '@src/hooks/useRule';

export interface MoneyRequestAmountInputProps extends Omit<
    AmountFormProps,
    'value' | 'onInputChange' | 'amountMaxLength' | 'numberFormRef' | 'style'
> {
    /** In hundredths. */
    amount?: number;
    /** Gets every text that the field takes. */
    onAmountChange?: (text: string) => void;
    /**
     * Must give equal text for equal input, since a change in its result is what signals a new
     * amount.
     */
    onFormatAmount?: (amount: number, currency: string) => string;
    /** What is typed stays as it is until the field is left. */
    formatAmountOnBlur?: boolean;
    /** What is typed stays as it is for good. */
    shouldKeepUserInput?: boolean;
    maxLength?: number;
    inputStyle?: AmountFormProps['style'];
    moneyRequestAmountInputRef?: Ref<NumberFormHandle>;
}

/** The field of an amount that is kept elsewhere, in hundredths. */
export function MoneyRequestAmountInput({
    amount = 0,
    currency = CONST.CURRENCY.USD,
    onAmountChange,
    onFormatAmount = convertToFrontendAmountAsString,
    formatAmountOnBlur = false,
    shouldKeepUserInput = false,
    maxLength,
    inputStyle,
    moneyRequestAmountInputRef,
    onFocus,
    onBlur,
    ...field
}: MoneyRequestAmountInputProps) {
    const consult = useRule();
    const formatted = consult(() => onFormatAmount(amount, currency));
    const [text, setText] = useState(formatted);
    const [followed, setFollowed] = useState(formatted);
    const [isFocused, setIsFocused] = useState(false);
    // Compares with the last formatted text during render, which makes React render again at once,
    // before the stale text is shown. `followed` must be updated even when the typed text is kept,
    // or the condition would hold forever. Say the formatter gives "12.50" for 1250: after typing
    // "12.5" with `formatAmountOnBlur`, the field keeps "12.5" while focused.
    if (formatted !== followed) {
        setFollowed(formatted);
        if (!shouldKeepUserInput && !(formatAmountOnBlur && isFocused)) {
            setText(formatted);
        }
    }
    return (
        <AmountForm
            {...field}
            value={text}
            currency={currency}
            amountMaxLength={maxLength}
            numberFormRef={moneyRequestAmountInputRef}
            style={inputStyle}
            onInputChange={(typed) => {
                setText(typed);
                onAmountChange?.(typed);
            }}
            onFocus={(event) => {
                setIsFocused(true);
                onFocus?.(event);
            }}
            onBlur={(event) => {
                setIsFocused(false);
                onBlur?.(event);
                // Leaving the field swaps the typed text for the formatted one, "12.5" for "12.50"
                // in that case. If the formatted text is longer than `maxLength`, the typed text
                // stays; without a limit it always fits.
                if (formatAmountOnBlur && formatted.length <= (maxLength ?? Infinity)) {
                    setText(formatted);
                }
            }}
        />
    );
}
