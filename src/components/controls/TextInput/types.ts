import type {ClipboardEventHandler, ComponentPropsWithRef, FocusEvent, KeyboardEvent, MouseEventHandler, Ref} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import type {StyleProp} from '@src/styles';

/** The field on the page, with what screens ask of it besides the element's own operations. */
export type TextInputElement = (HTMLInputElement | HTMLTextAreaElement) & {
    isFocused: () => boolean;
    /** Whether an input method is at work on the text. To change it meanwhile would garble it. */
    isComposing: () => boolean;
    /** Empties the field as a user would. */
    clear: () => void;
};

export interface TextSelection {
    start: number;
    /** Without it nothing is selected: the caret stands at the start. */
    end?: number;
}

type DOMInputProps = Pick<
    ComponentPropsWithRef<'input'>,
    | 'id'
    | 'name'
    | 'role'
    | 'placeholder'
    | 'autoFocus'
    | 'autoComplete'
    | 'autoCapitalize'
    | 'spellCheck'
    | 'readOnly'
    | 'disabled'
    | 'maxLength'
    | 'inputMode'
    | 'tabIndex'
    | 'enterKeyHint'
    | 'aria-invalid'
    | 'aria-describedby'
    | 'aria-description'
    | 'aria-controls'
    | 'aria-expanded'
    | 'aria-activedescendant'
    | 'aria-autocomplete'
    | 'aria-haspopup'
>;

/** What the element inside a field takes. */
export interface InnerTextInputProps extends DOMInputProps {
    value?: string;
    onChangeText?: (text: string) => void;
    /**
     * The text as long as an input method composes: to show another, such as what `value` becomes meanwhile, would break that off. Once it
     * is done, `onChangeText` hears the text, in a field for numbers for the first time.
     */
    composedText?: string;
    onComposedTextChange?: (text: string | undefined) => void;
    /** A new object sets the caret again, also when its numbers are the old ones. */
    selection?: TextSelection;
    onSelectionChange?: (selection: Required<TextSelection>) => void;
    /** Hears every key before the field does. */
    onKeyPress?: (event: KeyboardEvent<HTMLElement>) => void;
    /** Enter was pressed, and `submitBehavior` lets it submit. */
    onSubmitEditing?: (event: KeyboardEvent<HTMLElement>) => void;
    submitBehavior?: 'submit' | 'blurAndSubmit' | 'newline';
    onFocus?: (event: FocusEvent<HTMLElement>) => void;
    onBlur?: (event: FocusEvent<HTMLElement>) => void;
    onPaste?: ClipboardEventHandler<HTMLElement>;
    onClick?: MouseEventHandler<HTMLElement>;
    placeholderTextColor?: string;
    multiline?: boolean;
    numberOfLines?: number;
    keyboardType?: 'default' | 'decimal-pad' | 'number-pad' | 'numeric' | 'phone-pad' | 'email-address' | 'url';
    autoCorrect?: boolean;
    selectTextOnFocus?: boolean;
    secureTextEntry?: boolean;
    accessibilityLabel?: string;
    testID?: string;
    /** Class by which session recordings know what to hide; fields are hidden unless they say otherwise. */
    forwardedFSClass?: string;
    style?: StyleProp;
    ref?: Ref<TextInputElement>;
}

/** A character of a mask besides "0" (a digit) and "9" (a digit or nothing). */
export interface MaskNotation {
    character: string;
    characterSet: string;
    isOptional: boolean;
}

export interface MaskProps {
    /** Slots in brackets with literal text between them: "[09].[00]". */
    mask?: string;
    customNotations?: readonly MaskNotation[];
    /** Every character that may be typed. */
    allowedKeys?: string;
    /** What the whole text must match to be accepted. */
    validationRegex?: string;
    /** Reads what was typed before the mask does. */
    readText?: (text: string, before: string) => string;
}

export interface TextInputProps extends Omit<InnerTextInputProps, 'style'>, MaskProps {
    label?: string;
    defaultValue?: string;
    /** The field keeps its own value instead of following `value`. */
    uncontrolled?: boolean;
    /** A text or the key of one. */
    errorText?: string;
    hint?: string;
    /** The form's change handler. */
    onInputChange?: (value: string) => void;
    /** The form's ID of this input. */
    inputID?: string;

    icon?: ImageAsset;
    iconLeft?: ImageAsset;
    iconContainerStyle?: StyleProp;
    /** Fixed text before the value that is no part of it. */
    prefixCharacter?: string;
    suffixCharacter?: string;
    prefixContainerStyle?: StyleProp;
    prefixStyle?: StyleProp;
    suffixContainerStyle?: StyleProp;
    suffixStyle?: StyleProp;
    shouldUseDefaultLineHeightForPrefix?: boolean;

    forceActiveLabel?: boolean;
    disableKeyboard?: boolean;
    hideFocusedState?: boolean;
    /** The width follows the content. */
    autoGrow?: boolean;
    autoGrowExtraSpace?: number;
    autoGrowMarginSide?: 'left' | 'right';
    /** The height follows the content, up to `maxAutoGrowHeight`. */
    autoGrowHeight?: boolean;
    maxAutoGrowHeight?: number;
    /** Fixed width of the text by which the height is measured. */
    contentWidth?: number;
    shouldInterceptSwipe?: boolean;

    type?: 'default' | 'mask' | 'markdown';
    /** Kinds of markup that a "markdown" field shows as plain text. */
    excludedMarkdownStyles?: readonly string[];

    shouldShowClearButton?: boolean;
    shouldHideClearButton?: boolean;
    onClearInput?: () => void;
    isLoading?: boolean;
    loadingSpinnerStyle?: StyleProp;
    shouldUseDisabledStyles?: boolean;

    containerStyles?: StyleProp;
    textInputContainerStyles?: StyleProp;
    touchableInputWrapperStyle?: StyleProp;
    inputStyle?: StyleProp;
    shouldApplyPaddingToContainer?: boolean;
}
