/*
 * Lays out a text field with its label, icons, signs, clear button, spinner and help line, and
 * keeps the state they share. Text from InnerTextInput arrives in changeText, which stores it and
 * reports it, and shownValue decides whether the parent's text or the stored one is drawn. Focus,
 * autofill and content move the label between its two positions. For a field that grows,
 * TextInputMeasurement reports a width and a height, which come back to the input as its size.
 */
import {useId, useRef, useState} from 'react';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {claimTouchPanResponder} from '@src/libs/platform/claimTouchPanResponder';
import {isInputAutoFilled} from '@src/libs/platform/isInputAutoFilled';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {Icon} from '../Icon';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {mergeRefs} from '../mergeRefs';
import {Text} from '../Text';
import {View} from '../View';
import {FieldFrame} from './FieldFrame';
import {getFieldStyles} from './getFieldStyles';
import {InnerTextInput} from './InnerTextInput';
import {TextInputClearButton} from './TextInputClearButton';
import {TextInputLabel} from './TextInputLabel';
import {TextInputMeasurement} from './TextInputMeasurement';
import type {TextInputElement, TextInputProps} from './types';

/** The frame, label, marks and help line of a text field. */
export function BaseTextInput({
    label = '',
    value,
    defaultValue = '',
    uncontrolled = false,
    placeholder = '',
    errorText = '',
    hint,
    icon,
    iconLeft,
    iconContainerStyle,
    prefixCharacter = '',
    suffixCharacter = '',
    prefixContainerStyle,
    prefixStyle,
    suffixContainerStyle,
    suffixStyle,
    shouldUseDefaultLineHeightForPrefix = true,
    forceActiveLabel = false,
    disableKeyboard = false,
    hideFocusedState = false,
    autoGrow = false,
    autoGrowExtraSpace = 0,
    autoGrowMarginSide,
    autoGrowHeight = false,
    maxAutoGrowHeight,
    contentWidth,
    shouldInterceptSwipe = false,
    inputID: _inputID,
    shouldShowClearButton = false,
    shouldHideClearButton = false,
    onClearInput,
    isLoading = false,
    loadingSpinnerStyle,
    shouldUseDisabledStyles = true,
    containerStyles,
    textInputContainerStyles,
    touchableInputWrapperStyle,
    inputStyle,
    shouldApplyPaddingToContainer = false,
    multiline = false,
    disabled = false,
    id,
    accessibilityLabel,
    onInputChange,
    onChangeText,
    onFocus,
    onBlur,
    ref,
    ...inputProps
}: TextInputProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const ownID = useId();
    // Ties the label and the help line to the input. The generated id stays the same between
    // renders, so it can stand in whenever the caller gives none.
    const inputID = id ?? ownID;
    const helpID = `${inputID}-help`;

    // Shared by the frame, which hands focus to it, by the autofill check and by clearText. It is
    // merged with the caller's ref below, so both point at the same element.
    const input = useRef<TextInputElement>(null);
    // Kept up to date for controlled fields too, although they draw value. If value later becomes
    // undefined, the field goes on from the text typed last.
    const [ownValue, setOwnValue] = useState(value ?? defaultValue);
    // While this is set, the measurement takes it instead of shownValue, so a growing field makes
    // room for text that is still being composed.
    const [composedText, setComposedText] = useState<string>();
    const [isFocused, setIsFocused] = useState(false);
    const [isAutoFilled, setIsAutoFilled] = useState(false);
    // Stays null until the frame reports its first layout, so the measurement has to accept a
    // missing width.
    const [width, setWidth] = useState<number | null>(null);
    const [textWidth, setTextWidth] = useState(0);
    const [textHeight, setTextHeight] = useState(0);

    // With uncontrolled, value serves only as the starting text: useState reads its argument on
    // the first render, and later changes of the prop are not drawn.
    const shownValue = uncontrolled || value === undefined ? ownValue : value;
    const hasLabel = !!label;
    // The label rises whenever something else takes up its resting place. An amount of "0" counts
    // as content, because only the empty string is falsy.
    const isLabelActive = forceActiveLabel || isFocused || isAutoFilled || !!shownValue || !!prefixCharacter || !!suffixCharacter;
    const hasHelp = !!errorText || !!hint;
    // A field that grows in height has to wrap its lines, so autoGrowHeight makes it multiline
    // even where multiline is false.
    const isMultiline = multiline || autoGrowHeight;

    // Stores the text before either listener runs, then gives both the same string, onChangeText
    // first.
    const changeText = (text: string) => {
        setOwnValue(text);
        onChangeText?.(text);
        onInputChange?.(text);
    };
    const clearText = () => {
        input.current?.clear();
        onClearInput?.();
    };

    // Concerns the look alone. With shouldUseDisabledStyles off, a disabled field keeps its normal
    // colours but still passes disabled to the input and shows no clear button.
    const isPale = disabled && shouldUseDisabledStyles;
    const {frame, text, sign, signRoom} = getFieldStyles(
        {inputStyle, maxAutoGrowHeight, prefixCharacter, suffixCharacter, shouldApplyPaddingToContainer, hasLabel, isMultiline, isPale},
        styles,
        theme,
    );
    // Growing in height takes precedence, so with both flags set the width is left alone. A
    // measured width of 80 with an extra space of 8 gives 88; before the first measurement
    // textWidth is 0 and only the extra space counts. The flex value keeps the row from stretching
    // or shrinking the measured size.
    const size: StyleProp = [
        autoGrow && !autoGrowHeight && {flex: 'none', width: textWidth + autoGrowExtraSpace},
        autoGrowHeight && {flex: 'none', height: textHeight},
    ];

    // Order matters in the frame's style: the error look follows the focus look and so wins over
    // it, and touchableInputWrapperStyle comes last and can override everything before it. On the
    // input, inputProps is spread first so that the id, the description and the handlers set here
    // prevail. An error replaces the hint in the help line, and aria-describedby names that line
    // only while it is drawn. The measurement stands outside the container, and is rendered only
    // for fields that grow or have a contentWidth.
    return (
        <>
            <View style={containerStyles}>
                <FieldFrame
                    {...(shouldInterceptSwipe && claimTouchPanResponder)}
                    input={input}
                    isDisabled={disabled}
                    style={[
                        frame,
                        textInputContainerStyles,
                        isFocused && !hideFocusedState && styles.textInputFocused,
                        !!errorText && (isFocused && inputProps.readOnly ? styles.textInputErrorFocused : styles.textInputError),
                        isPale && [styles.textInputDisabled, styles.cursorDisabled],
                        autoGrow && {alignSelf: 'flex-start'},
                        autoGrowMarginSide === 'left' && {marginLeft: 'auto'},
                        autoGrowMarginSide === 'right' && {marginRight: 'auto'},
                        touchableInputWrapperStyle,
                    ]}
                    onAnimationStart={() => setIsAutoFilled(isInputAutoFilled(input.current))}
                    onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
                >
                    {hasLabel && (
                        <TextInputLabel
                            for={inputID}
                            label={label}
                            isDisabled={isPale}
                            labelTranslateY={isLabelActive ? variables.labelActiveTranslateY : variables.INACTIVE_LABEL_TRANSLATE_Y}
                            labelScale={isLabelActive ? variables.labelActiveScale : variables.labelInactiveScale}
                        />
                    )}
                    {!!iconLeft && (
                        <View style={[styles.pl3, styles.justifyContentCenter, iconContainerStyle]}>
                            <Icon src={iconLeft} fill={theme.icon} />
                        </View>
                    )}
                    {!!prefixCharacter && (
                        <View
                            style={[
                                signRoom,
                                !shouldApplyPaddingToContainer && styles.pl3,
                                // A currency's code stands apart from its amount, a sign does not
                                /\p{L}$/u.test(prefixCharacter) && styles.pr1,
                                prefixContainerStyle,
                            ]}
                        >
                            <Text aria-hidden shouldUseDefaultLineHeight={shouldUseDefaultLineHeightForPrefix} style={[sign, prefixStyle]}>
                                {prefixCharacter}
                            </Text>
                        </View>
                    )}
                    <InnerTextInput
                        {...inputProps}
                        ref={mergeRefs(input, ref)}
                        id={inputID}
                        disabled={disabled}
                        multiline={isMultiline}
                        accessibilityLabel={accessibilityLabel ?? (label ? undefined : placeholder || undefined)}
                        aria-invalid={!!errorText || inputProps['aria-invalid']}
                        aria-describedby={hasHelp ? helpID : inputProps['aria-describedby']}
                        inputMode={disableKeyboard ? 'none' : inputProps.inputMode}
                        // the label stands where the placeholder would
                        placeholder={hasLabel && !isLabelActive ? '' : placeholder}
                        value={shownValue}
                        onChangeText={changeText}
                        composedText={composedText}
                        onComposedTextChange={setComposedText}
                        style={[text, size]}
                        onFocus={(event) => {
                            // onFocus was taken out of inputProps, so the caller's handler would
                            // never run without the call that follows. Setting the state first
                            // raises the label whatever that handler does.
                            setIsFocused(true);
                            onFocus?.(event);
                        }}
                        onBlur={(event) => {
                            // Lets the label sink back if no text, sign, autofill or
                            // forceActiveLabel holds it up. In a labelled field the placeholder
                            // then disappears again, since both would stand in the same place.
                            setIsFocused(false);
                            onBlur?.(event);
                        }}
                    />
                    {!!suffixCharacter && (
                        <View style={[signRoom, !shouldApplyPaddingToContainer && styles.pr3, suffixContainerStyle]}>
                            <Text aria-hidden style={[sign, suffixStyle]}>
                                {suffixCharacter}
                            </Text>
                        </View>
                    )}
                    {shouldShowClearButton && !shouldHideClearButton && !disabled && !!shownValue && (
                        <TextInputClearButton style={[styles.alignSelfCenter, styles.mr2]} onPressButton={clearText} />
                    )}
                    {isLoading && (
                        <ActivityIndicator style={[styles.alignSelfCenter, styles.mr3, styles.flexShrink0, loadingSpinnerStyle]} />
                    )}
                    {!!icon && (
                        <View style={[styles.pr3, styles.justifyContentCenter, iconContainerStyle]}>
                            <Icon src={icon} fill={theme.icon} />
                        </View>
                    )}
                </FieldFrame>
                {hasHelp && <FormHelpMessage nativeID={helpID} isError={!!errorText} message={errorText || hint} />}
            </View>
            {(autoGrow || autoGrowHeight || !!contentWidth) && (
                <TextInputMeasurement
                    value={composedText ?? shownValue}
                    placeholder={placeholder}
                    contentWidth={contentWidth}
                    autoGrow={autoGrow}
                    autoGrowHeight={autoGrowHeight}
                    maxAutoGrowHeight={maxAutoGrowHeight}
                    width={width}
                    inputStyle={[text, {flex: 'none', width: 'auto', height: 'auto'}]}
                    isPrefixCharacterPaddingCalculated
                    onSetTextInputWidth={setTextWidth}
                    onSetTextInputHeight={setTextHeight}
                />
            )}
        </>
    );
}
