/*
 * Sets up the shared text input for amounts and keeps no state of its own: the text comes in ready
 * to show, and changes go out as they were typed.
 */
import CONST from '@src/constants/CONST';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';

/**
 * The left-out props return below under names of their own, so each has a single way in.
 */
export interface AmountTextInputProps extends Omit<
    TextInputProps,
    'value' | 'onChangeText' | 'onInputChange' | 'inputStyle' | 'containerStyles' | 'style'
> {
    /** What the field shows. */
    formattedAmount: string;
    onChangeAmount: (text: string) => void;
    style?: TextInputProps['inputStyle'];
    containerStyle?: TextInputProps['textInputContainerStyles'];
}

/** The bare field of an amount: as wide as its text, without a frame. */
export function AmountTextInput({
    formattedAmount,
    onChangeAmount,
    style,
    containerStyle,
    disableKeyboard = true,
    hideFocusedState = true,
    ...props
}: AmountTextInputProps) {
    // Settings before the spread are defaults that a caller may replace, such as the input mode.
    // Those after it come from the named props and cannot be overridden through the rest.
    return (
        <TextInput
            autoGrow
            inputMode={CONST.INPUT_MODE.DECIMAL}
            autoCapitalize="words"
            submitBehavior="submit"
            autoCorrect={false}
            spellCheck={false}
            shouldInterceptSwipe
            {...props}
            disableKeyboard={disableKeyboard}
            hideFocusedState={hideFocusedState}
            value={formattedAmount}
            onChangeText={onChangeAmount}
            inputStyle={style}
            textInputContainerStyles={containerStyle}
        />
    );
}
