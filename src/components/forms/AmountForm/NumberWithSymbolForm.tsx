/*
 * Keeps the number being typed as plain text and decides on each change whether to take it. Field
 * and keypad both build the whole new text and give it to changeNumber, which asks the amount
 * reader, then sets caret and number and tells onInputChange; a refused text leaves the number as
 * it was. State drives what is shown, while refs hold the newest number, caret and key for
 * handlers that run between renders. The same handlers serve two looks, a plain form field and a
 * large amount with its symbol.
 */
import {useId, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import type {ClipboardEvent, KeyboardEvent, ReactNode, Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';
import type {StyleProp} from '@src/styles';
import {FormHelpMessage} from '../FormHelpMessage';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps, TextSelection} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {amountTextStyle} from './amountTextStyle';
import type {SymbolPosition} from './BaseTextInputWithSymbol';
import {BigNumberPad} from './BigNumberPad';
import {pasteAmount} from './pasteAmount';
import {fromLocaleAmount, toLocaleAmount} from '@src/libs/formats/localeAmounts';
import type {AmountLimits} from './readAmount';
import {TextInputWithSymbol} from './TextInputWithSymbol';
import {useAmountReader} from './useAmountReader';

export interface NumberFormHandle {
    getNumber: () => string;
    /** Replaces the number from outside; nobody is told. */
    updateNumber: (number: string) => void;
}

type FieldProps = Pick<
    TextInputProps,
    | 'label'
    | 'accessibilityLabel'
    | 'errorText'
    | 'autoFocus'
    | 'autoGrow'
    | 'autoGrowExtraSpace'
    | 'autoGrowMarginSide'
    | 'contentWidth'
    | 'disabled'
    | 'disableKeyboard'
    | 'hideFocusedState'
    | 'hint'
    | 'onBlur'
    | 'onFocus'
    | 'onSubmitEditing'
    | 'prefixCharacter'
    | 'prefixContainerStyle'
    | 'prefixStyle'
    | 'ref'
    | 'shouldApplyPaddingToContainer'
    | 'shouldUseDefaultLineHeightForPrefix'
    | 'submitBehavior'
    | 'testID'
    | 'touchableInputWrapperStyle'
>;

/**
 * The sign is no part of the number: shouldAllowNegative is left out, and isNegative only puts a
 * minus in front.
 */
export interface NumberWithSymbolFormProps extends FieldProps, Omit<AmountLimits, 'shouldAllowNegative'> {
    /** Plain digits with at most one point. */
    value?: string;
    onInputChange?: (number: string) => void;
    /** Whether copied amounts may come with a third decimal. */
    hasThousandths?: boolean;
    symbol?: string;
    symbolPosition?: SymbolPosition;
    hideSymbol?: boolean;
    onSymbolButtonPress?: () => void;
    isSymbolPressable?: boolean;
    symbolTextStyle?: StyleProp;
    /** Offers a keypad on windows that are used by finger. */
    shouldShowBigNumberPad?: boolean;
    /** Looks like any other field of a form, in place of the one amount that a screen is about. */
    displayAsTextInput?: boolean;
    footer?: ReactNode;
    style?: StyleProp;
    containerStyle?: StyleProp;
    isNegative?: boolean;
    clearNegative?: () => void;
    numberFormRef?: Ref<NumberFormHandle>;
}

/**
 * Asked once as the module loads, so a touch screen that is connected later brings no keypad.
 */
const hasTouchScreen = canUseTouchScreen();

/** Entry of a number: what is typed is taken only as far as it can become a valid one. */
export function NumberWithSymbolForm({
    value = '',
    onInputChange,
    hasThousandths,
    symbol = '',
    symbolPosition = CONST.TEXT_INPUT_SYMBOL_POSITION.PREFIX,
    hideSymbol = false,
    onSymbolButtonPress,
    isSymbolPressable = true,
    symbolTextStyle,
    decimals,
    maxLength,
    allowFlippingAmount = false,
    toggleNegative,
    clearNegative,
    isNegative = false,
    shouldShowBigNumberPad = false,
    displayAsTextInput = false,
    footer,
    style,
    containerStyle,
    errorText = '',
    label,
    accessibilityLabel,
    numberFormRef,
    ...fieldProps
}: NumberWithSymbolFormProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {preferredLocale} = useLocalize();
    const [number, setNumber] = useState(value);
    const [givenValue, setGivenValue] = useState(value);
    /** Where the form puts the caret. The user's own moves are only followed: to set them again would disturb a drag. */
    const [selection, setSelection] = useState<TextSelection>();
    // Set at once, unlike the state, so getNumber is right even before the next render.
    const latestNumber = useRef(value);
    const caret = useRef({start: value.length, end: value.length});
    const isForwardDeletion = useRef(false);
    const hasTyped = useRef(false);
    // Remembers earlier input: with two decimals, "1,23" is taken as "1.23", and a further "4"
    // makes it "1234". Typing and keypad must share this one reader.
    const readTyped = useAmountReader();
    const errorID = useId();

    // Only a changed prop replaces what was typed. Setting state during the render makes React
    // start over before it shows the old number, and givenValue keeps that from looping.
    if (value !== givenValue) {
        setGivenValue(value);
        setNumber(value);
    }
    useLayoutEffect(() => {
        latestNumber.current = value;
    }, [value]);
    const placeCaret = (place: number) => {
        caret.current = {start: place, end: place};
        setSelection(caret.current);
    };
    const replaceNumber = (next: string) => {
        latestNumber.current = next;
        setNumber(next);
    };

    const changeNumber = (text: string) => {
        const limits = {decimals, maxLength, allowFlippingAmount, toggleNegative};
        // Empty unless the text only grew at its end. With two decimals, "12.50" given from
        // outside and "7" typed, "12.507" is refused and "7" is read alone, so the number becomes
        // "7".
        const added = text.startsWith(number) ? text.slice(number.length) : '';
        // Behind a full amount that stood there before, the first digit or point begins another one
        const next =
            readTyped(text, number, limits) ?? (!hasTyped.current && /^[\d.]$/.test(added) ? readTyped(added, '', limits) : undefined);
        if (next === undefined) {
            // A new object draws the caret in its old place again
            setSelection({...caret.current});
            return;
        }
        // Counted from the end of the old selection, so what stood behind the caret stays behind
        // it: in "1234" with "23" selected, "9" gives "194", growth is -1 and the caret goes from
        // 3 to 2. A forward deletion takes text behind the caret, which then keeps its place.
        const growth = next.length - number.length;
        placeCaret(Math.max(0, growth < 0 && isForwardDeletion.current ? caret.current.end : caret.current.end + growth));
        isForwardDeletion.current = false;
        hasTyped.current = true;
        // Before the callback, so that getNumber already gives the new number inside it.
        replaceNumber(next);
        onInputChange?.(next);
    };
    // Does by hand what a keyboard does in the field: a digit or point replaces the selection or
    // goes in at the caret.
    const pressPadKey = (key: string) => {
        const {start, end} = caret.current;
        if (key !== '<') {
            changeNumber(number.slice(0, start) + key + number.slice(end));
        } else if (end > 0) {
            // Without a selection the one character before the caret goes: "12.5" with the caret
            // at 4 becomes "12.". With one, just the selection goes.
            changeNumber(number.slice(0, start === end ? start - 1 : start) + number.slice(end));
        } else {
            clearNegative?.();
        }
    };
    // Key events come before the text changes, so this stores the caret from which changeNumber
    // will count.
    const listenToKey = ({key, ctrlKey, currentTarget}: KeyboardEvent<HTMLElement>) => {
        if (currentTarget instanceof HTMLInputElement) {
            caret.current = {start: currentTarget.selectionStart ?? 0, end: currentTarget.selectionEnd ?? 0};
        }
        const {start, end} = caret.current;
        // Ctrl+D deletes forwards on a Mac. With a selection, Delete removes the same text as
        // Backspace, so it does not count here.
        isForwardDeletion.current = start === end && (key === 'Delete' || (ctrlKey && key === 'd'));
        // A Backspace at the very start changes no text, so changeNumber would not hear of it and
        // the minus is cleared here.
        if (key === 'Backspace' && end === 0 && isNegative) {
            clearNegative?.();
        }
    };

    useImperativeHandle(numberFormRef, () => ({
        getNumber: () => latestNumber.current,
        updateNumber: (next) => {
            replaceNumber(next);
            placeCaret(next.length);
        },
    }));

    const hasPad = shouldShowBigNumberPad && hasTouchScreen;
    // What follows fieldProps cannot be overridden by the caller, as the caret depends on it;
    // disableKeyboard stands before it and can be.
    const shared = {
        disableKeyboard: hasPad,
        ...fieldProps,
        selection,
        onKeyPress: listenToKey,
        onPaste: (event: ClipboardEvent<HTMLElement>) => pasteAmount(event, preferredLocale, hasThousandths, decimals),
        onSelectionChange: (next: Required<TextSelection>) => {
            caret.current = next;
        },
    };
    const shownNumber = toLocaleAmount(number, preferredLocale);

    // Both looks end in changeNumber with plain text: here it is converted in place, there by
    // BaseTextInputWithSymbol. The large one shows its error below through FormHelpMessage, which
    // errorID ties to the field.
    const field = displayAsTextInput ? (
        <TextInput
            inputMode={CONST.INPUT_MODE.DECIMAL}
            prefixCharacter={hideSymbol ? '' : `${isNegative ? '-' : ''}${symbol}`}
            {...shared}
            label={label}
            accessibilityLabel={accessibilityLabel}
            errorText={errorText}
            value={shownNumber}
            onChangeText={(text) => changeNumber(fromLocaleAmount(text, preferredLocale))}
            containerStyles={containerStyle}
            inputStyle={style}
        />
    ) : (
        <TextInputWithSymbol
            placeholder={toLocaleAmount('0', preferredLocale)}
            {...shared}
            accessibilityLabel={accessibilityLabel ?? label}
            aria-invalid={!!errorText || undefined}
            aria-describedby={errorText ? errorID : undefined}
            symbol={symbol}
            symbolPosition={symbolPosition}
            hideSymbol={hideSymbol}
            onSymbolButtonPress={onSymbolButtonPress}
            isSymbolPressable={isSymbolPressable}
            symbolTextStyle={symbolTextStyle}
            isNegative={isNegative}
            formattedAmount={shownNumber}
            onChangeAmount={changeNumber}
            style={[amountTextStyle, {padding: 0, color: theme.heading}, style]}
            containerStyle={[styles.bgTransparent, styles.boxShadowNone, {minHeight: 0}, containerStyle]}
        />
    );
    if (displayAsTextInput && !hasPad && !footer) {
        return field;
    }
    return (
        <>
            <View id="numberView" style={!displayAsTextInput && [styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                {field}
                {!displayAsTextInput && <FormHelpMessage nativeID={errorID} message={errorText} />}
            </View>
            {(hasPad || !!footer) && (
                <View id="numPadContainerView" style={[styles.w100, styles.gap4, styles.mt5]}>
                    {hasPad && <BigNumberPad numberPressed={pressPadKey} />}
                    {footer}
                </View>
            )}
        </>
    );
}
