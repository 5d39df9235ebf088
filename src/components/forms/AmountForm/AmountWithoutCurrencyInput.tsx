/*
 * Offers a masked field for a plain amount with up to eight digits before the separator and two
 * after it. The value comes in with a point, is shown with the separator of the user's language
 * and goes out with a point again. Typed text passes through the amount reader together with the
 * text before it; without a reading the raw text stays.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {handleNegativeAmountFlipping, replaceCommasWithPeriod, stripSpacesFromAmount} from '@src/libs/formats/AmountInputUtils';
import {toLocaleDigit} from '@src/libs/formats/LocaleDigitUtils';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';
import {pasteAmount} from './pasteAmount';
import {fromLocaleAmount} from '@src/libs/formats/localeAmounts';
import {useAmountReader} from './useAmountReader';

export interface AmountWithoutCurrencyInputProps extends Omit<TextInputProps, 'type' | 'mask' | 'allowedKeys' | 'validationRegex'> {
    shouldAllowNegative?: boolean;
    /** Whether a typed minus flips the sign beside the field. */
    allowFlippingAmount?: boolean;
    toggleNegative?: () => void;
}

const ALLOWED_KEYS = '0123456789.,-';
/**
 * The lookahead forbids a second separator: "-12,5" and "12." pass, "1,234.5" does not. An empty
 * text and a lone minus pass too, so that typing can begin.
 */
const VALID_AMOUNT = String.raw`^-?(?!.*[.,].*[.,])\d{0,8}(?:[.,]\d{0,2})?$`;
/**
 * An optional extra place in front of the eight digits, so that a minus does not use up one of
 * them.
 */
const SIGN_OR_DIGIT = [{character: '~', characterSet: '0123456789.-', isOptional: true}];

/** A field for an amount without a symbol, which may be negative. */
export function AmountWithoutCurrencyInput({
    value,
    defaultValue,
    shouldAllowNegative = false,
    allowFlippingAmount = false,
    toggleNegative,
    onInputChange,
    ...props
}: AmountWithoutCurrencyInputProps) {
    const {preferredLocale} = useLocalize();
    // The mask and the shown value must agree on the separator, so both take it from here.
    const separator = toLocaleDigit(preferredLocale, '.');
    const readTyped = useAmountReader();
    const toNumber = (text: string) => fromLocaleAmount(text, preferredLocale);
    return (
        <TextInput
            {...props}
            value={value?.replace('.', separator)}
            defaultValue={defaultValue?.replace('.', separator)}
            type="mask"
            mask={shouldAllowNegative ? `[~][99999999]${separator}[09]` : `[09999999]${separator}[09]`}
            customNotations={SIGN_OR_DIGIT}
            allowedKeys={ALLOWED_KEYS}
            validationRegex={VALID_AMOUNT}
            readText={(text, before) => readTyped(toNumber(text), toNumber(before), {decimals: 2, shouldAllowNegative}) ?? text}
            keyboardType={CONST.KEYBOARD_TYPE.DECIMAL_PAD}
            inputMode={CONST.INPUT_MODE.DECIMAL}
            autoCapitalize="words"
            onPaste={(event) => pasteAmount(event, preferredLocale)}
            onInputChange={(text) => {
                // Spaces go first, then a minus may flip the sign, and last the comma becomes a
                // point: "12,5" is reported as "12.5".
                const amount = handleNegativeAmountFlipping(stripSpacesFromAmount(text), allowFlippingAmount, toggleNegative);
                onInputChange?.(replaceCommasWithPeriod(amount));
            }}
        />
    );
}
