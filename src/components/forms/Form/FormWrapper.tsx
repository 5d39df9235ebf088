/*
 * Draws a form's frame: the inputs and the submit button, with the button either at the end of the
 * form element or pinned below it, and a scrolling area around the form if wanted. Errors come
 * from the `errors` prop and from the state stored under the form's ID; together they decide
 * whether an alert is shown, what it says and which input its link leads to. The ref to the scroll
 * view serves that link and the scrolling to the end of a growing form.
 */
import {mapValues} from 'es-toolkit';
import {use, useRef} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {useSafeAreaInsets} from '@src/hooks/layout/useSafeAreaInsets';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import type {StyleProp} from '@src/styles';
import type {FormID} from '@src/types/lodex/Form';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {FormSubmitWithAlert} from '../FormSubmitWithAlert';
import {ScrollView} from '@src/components/controls/ScrollView';
import type {ScrollViewHandle, ScrollViewProps} from '@src/components/controls/ScrollView';
import {ScrollViewWithContext} from '@src/components/controls/ScrollViewWithContext';
import {focusFirstError} from './focusFirstError';
import {FormElement} from './FormElement';
import type {ErrorTexts} from './FormFields';
import {FormNoteContext} from './FormNoteContext';
import type {FormControl} from './types';

export interface FormWrapperProps {
    formID: FormID;
    onSubmit: () => void;
    children?: ReactNode;
    /** What is wrong, by input. */
    errors: ErrorTexts;
    /** The controls in the order in which they joined the form. */
    inputRefs: ReadonlyMap<string, FormControl | null>;
    submitButtonText?: string;
    /** Drawn beside the submit button. */
    footerContent?: ReactNode;
    isSubmitButtonVisible?: boolean;
    style?: StyleProp;
    submitButtonStyles?: StyleProp;
    /** Whether the button sinks to the foot of a form that does not fill its pane. */
    submitFlexEnabled?: boolean;
    enabledWhenOffline?: boolean;
    isSubmitActionDangerous?: boolean;
    /** The form ends a flow, and may be sent as it stands. */
    isDecisive?: boolean;
    shouldUseScrollView?: boolean;
    /** Whether inputs can learn how far the form is scrolled. */
    scrollContextEnabled?: boolean;
    /**
     * Hides only the alert about inputs in error; a message of the service for the whole form
     * still shows.
     */
    shouldHideFixErrorsAlert?: boolean;
    disablePressOnEnter?: boolean;
    enterKeyEventListenerPriority?: number;
    isSubmitDisabled?: boolean;
    shouldRenderFooterAboveSubmit?: boolean;
    isLoading?: boolean;
    /** Keeps the end of a growing form in view. */
    shouldScrollToEnd?: boolean;
    addBottomSafeAreaPadding?: boolean;
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    /** Whether the button stays in view while the form scrolls. */
    shouldSubmitButtonStickToBottom?: boolean;
    shouldSubmitButtonBlendOpacity?: boolean;
    shouldPreventDefaultFocusOnPressSubmit?: boolean;
    onScroll?: ScrollViewProps['onScroll'];
    forwardedFSClass?: string;
}

/** The frame of a form: its scrolling area, its button, and the way to the first input in error. */
export function FormWrapper({
    formID,
    onSubmit,
    children,
    errors,
    inputRefs,
    submitButtonText = '',
    footerContent,
    isSubmitButtonVisible = true,
    style,
    submitButtonStyles,
    submitFlexEnabled = true,
    enabledWhenOffline = false,
    isSubmitActionDangerous = false,
    isDecisive,
    shouldUseScrollView = true,
    scrollContextEnabled = false,
    shouldHideFixErrorsAlert = false,
    disablePressOnEnter = false,
    enterKeyEventListenerPriority = 1,
    isSubmitDisabled = false,
    shouldRenderFooterAboveSubmit = false,
    isLoading = false,
    shouldScrollToEnd = false,
    addBottomSafeAreaPadding,
    addOfflineIndicatorBottomSafeAreaPadding,
    shouldSubmitButtonStickToBottom = false,
    shouldSubmitButtonBlendOpacity = false,
    shouldPreventDefaultFocusOnPressSubmit = false,
    onScroll,
    forwardedFSClass,
}: FormWrapperProps) {
    const styles = useThemeStyles();
    const {bottom} = useSafeAreaInsets();
    const [state] = useLodex(formID);
    const note = use(FormNoteContext);
    const scrollView = useRef<ScrollViewHandle>(null);

    const serverMessage = getLatestErrorMessage(state?.errors);
    const hasFieldErrors = !isEmptyObject(errors) || !isEmptyObject(state?.errorFields);
    // Also true without a scroll view, though the button may then still be drawn inside the form
    // element. Such a button doesn't sink by flex, and it is the one that receives the bottom safe
    // area padding.
    const isButtonPinned = shouldSubmitButtonStickToBottom || !shouldUseScrollView;

    // With stored field errors the message is left empty, so the alert can point to the inputs;
    // with errors from the prop alone, a service message is still passed on. The link prefers
    // `errors` and falls back to the latest stored messages: with `errors` empty and a stored
    // error on `name`, `name` gets the focus. The flow's note is used only without
    // `footerContent`, and then stands above the button. A hidden button takes alert and footer
    // with it, as the whole value is false.
    const submitButton = isSubmitButtonVisible && (
        <FormSubmitWithAlert
            buttonText={submitButtonText}
            isDisabled={isSubmitDisabled}
            isLoading={!!state?.isLoading || isLoading}
            isAlertVisible={!!serverMessage || (hasFieldErrors && !shouldHideFixErrorsAlert)}
            message={isEmptyObject(state?.errorFields) ? serverMessage : ''}
            onSubmit={onSubmit}
            onFixTheErrorsLinkPressed={() =>
                focusFirstError(
                    inputRefs,
                    isEmptyObject(errors) ? mapValues(state?.errorFields ?? {}, getLatestErrorMessage) : errors,
                    scrollView.current,
                )
            }
            footerContent={footerContent ?? note}
            containerStyles={[
                styles.mt5,
                submitFlexEnabled && !isButtonPinned && [styles.flex1, styles.justifyContentEnd],
                submitButtonStyles,
            ]}
            enabledWhenOffline={enabledWhenOffline}
            isSubmitActionDangerous={isSubmitActionDangerous}
            isDecisive={isDecisive}
            disablePressOnEnter={disablePressOnEnter}
            enterKeyEventListenerPriority={enterKeyEventListenerPriority}
            shouldRenderFooterAboveSubmit={shouldRenderFooterAboveSubmit || !footerContent}
            shouldBlendOpacity={shouldSubmitButtonBlendOpacity}
            shouldPreventDefaultFocusOnPress={shouldPreventDefaultFocusOnPressSubmit}
            addBottomSafeAreaPadding={isButtonPinned && addBottomSafeAreaPadding}
        />
    );
    // The key gives another form ID a new element, so the inputs inside mount anew. Scrolling to
    // the end waits for the next frame and so doesn't run within the layout callback; the optional
    // call covers a form without a scroll view.
    const form = (
        <FormElement
            key={formID}
            fsClass={forwardedFSClass}
            style={[styles.flexGrow1, styles.pb5, style]}
            onLayout={shouldScrollToEnd ? () => requestAnimationFrame(() => scrollView.current?.scrollToEnd({animated: true})) : undefined}
        >
            {children}
            {!shouldSubmitButtonStickToBottom && submitButton}
        </FormElement>
    );
    // The opposite condition to the one inside `form`, so the button is drawn in one place and
    // never in both.
    const pinnedButton = shouldSubmitButtonStickToBottom && submitButton;

    // `onScroll` goes unused here and the ref stays null, so the error link gives the focus
    // without scrolling an area first.
    if (!shouldUseScrollView) {
        return (
            <>
                {form}
                {pinnedButton}
            </>
        );
    }
    // These are different component types: changing `scrollContextEnabled` on a mounted form
    // remounts its inputs.
    const Area = scrollContextEnabled ? ScrollViewWithContext : ScrollView;
    // The content grows to fill at least the whole pane, which gives an unpinned button the room
    // to sink to its foot. For the bottom padding `??` replaces only a missing value: an inset of
    // 34 gives true, 0 gives false, and an explicit false stays false.
    return (
        <>
            <Area
                ref={scrollView}
                style={styles.flex1}
                contentContainerStyle={styles.flexGrow1}
                addBottomSafeAreaPadding={addBottomSafeAreaPadding ?? bottom !== 0}
                addOfflineIndicatorBottomSafeAreaPadding={addOfflineIndicatorBottomSafeAreaPadding}
                onScroll={onScroll}
            >
                {form}
            </Area>
            {pinnedButton}
        </>
    );
}
