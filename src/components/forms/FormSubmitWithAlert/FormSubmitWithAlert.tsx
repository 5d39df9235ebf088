/*
 * Stacks a form's alert, optional footer content and submit button in one View. It keeps no state
 * of its own: the parent decides when the alert shows and when the button is disabled or loading,
 * and hears of presses through its callbacks. Only the offline state comes from elsewhere, through
 * useNetwork, and it can disable the button on top of what the parent asks.
 */
import type {ReactNode} from 'react';
import {useBottomSafeAreaPaddingStyle} from '@src/hooks/layout/useBottomSafeAreaPaddingStyle';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {FormAlert} from './FormAlert';

export interface FormSubmitWithAlertProps {
    buttonText: string;
    onSubmit: () => void;
    isDisabled?: boolean;
    isLoading?: boolean;
    isAlertVisible?: boolean;
    /** A text or the key of one; without it the alert points to the errors in the form. */
    message?: string;
    /**
     * Handed on to FormAlert, so it can only matter while isAlertVisible is true.
     */
    onFixTheErrorsLinkPressed?: () => void;
    footerContent?: ReactNode;
    /**
     * Puts the footer between the alert and the button; otherwise it follows the button. The two
     * conditions exclude each other, so the footer is never rendered twice.
     */
    shouldRenderFooterAboveSubmit?: boolean;
    containerStyles?: StyleProp;
    buttonStyles?: StyleProp;
    /**
     * Being offline disables the button unless this is set. It doesn't override isDisabled: with
     * both true, the button stays disabled even online.
     */
    enabledWhenOffline?: boolean;
    /**
     * Swaps the button's success look for danger; exactly one of the two flags is true.
     */
    isSubmitActionDangerous?: boolean;
    /** The button ends a flow whose last step may be sent as it stands. */
    isDecisive?: boolean;
    disablePressOnEnter?: boolean;
    enterKeyEventListenerPriority?: number;
    shouldBlendOpacity?: boolean;
    /** Whether the field that is being filled in keeps the focus. */
    shouldPreventDefaultFocusOnPress?: boolean;
    addBottomSafeAreaPadding?: boolean;
}

/** A form's main button, and over it what keeps the form from going through. */
export function FormSubmitWithAlert({
    buttonText,
    onSubmit,
    isDisabled = false,
    isLoading = false,
    isAlertVisible = false,
    message,
    onFixTheErrorsLinkPressed = () => {},
    footerContent,
    shouldRenderFooterAboveSubmit = false,
    containerStyles,
    buttonStyles,
    enabledWhenOffline = false,
    isSubmitActionDangerous = false,
    isDecisive,
    disablePressOnEnter = false,
    enterKeyEventListenerPriority = 0,
    shouldBlendOpacity = false,
    shouldPreventDefaultFocusOnPress = false,
    addBottomSafeAreaPadding = false,
}: FormSubmitWithAlertProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    // containerStyles reach the View only through this hook, which gets them together with the
    // padding flag.
    const style = useBottomSafeAreaPaddingStyle({addBottomSafeAreaPadding, style: containerStyles});
    return (
        <View style={style}>
            {isAlertVisible && <FormAlert message={message} onFixTheErrorsLinkPressed={onFixTheErrorsLinkPressed} />}
            {shouldRenderFooterAboveSubmit && footerContent}
            <Button
                large
                success={!isSubmitActionDangerous}
                danger={isSubmitActionDangerous}
                isDecisive={isDecisive}
                text={buttonText}
                isLoading={isLoading}
                isDisabled={isDisabled || (isOffline && !enabledWhenOffline)}
                pressOnEnter={!disablePressOnEnter}
                enterKeyEventListenerPriority={enterKeyEventListenerPriority}
                shouldBlendOpacity={shouldBlendOpacity}
                style={[styles.w100, buttonStyles]}
                onMouseDown={shouldPreventDefaultFocusOnPress ? (event) => event.preventDefault() : undefined}
                onPress={onSubmit}
            />
            {!shouldRenderFooterAboveSubmit && footerContent}
        </View>
    );
}
