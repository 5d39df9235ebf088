/*
 * Lays out a form page with one question, one text input and optional notes below it. FormProvider
 * owns the values, validation and submission, while InputWrapper ties the TextInput to the form
 * under inputId. isEditing picks the button's words and, unless the caller says otherwise,
 * switches drafts off. The caret is placed either by autoFocus at mounting or later by a hook that
 * works through a shared ref.
 */
import {useRef} from 'react';
import {useDelayedInputFocus} from '@src/hooks/focus/useDelayedInputFocus';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FormProvider, InputWrapper} from '../Form';
import type {FormProviderProps, InputWrapperProps, KnownFormID} from '../Form';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';
import {HelpLinks} from './HelpLinks';
import {PatriotActLink} from './PatriotActLink';
import {StepHeading} from './StepHeading';
import {useStepButtonText} from './useStepButtonText';

interface SingleFieldStepProps<ID extends KnownFormID>
    extends
        Pick<FormProviderProps<ID>, 'formID' | 'validate' | 'onSubmit' | 'enabledWhenOffline'>,
        Pick<TextInputProps, 'inputMode' | 'maxLength' | 'disabled' | 'placeholder'> {
    /** The question. */
    formTitle: string;
    /**
     * Supporting text between the question and the field. An empty string draws nothing, not even
     * an empty line.
     */
    formDisclaimer?: string;
    /**
     * Narrowed to those inputs of the form that a TextInput can serve, so a wrong name fails when
     * types are checked.
     */
    inputId: InputWrapperProps<ID, typeof TextInput>['inputID'];
    inputLabel: string;
    defaultValue?: string;
    /** Opened from the summary: nothing is saved until it is confirmed. */
    isEditing: boolean;
    /** Off for what must not reach the disk. */
    shouldSaveDraft?: boolean;
    /**
     * On unless it is switched off, whereas the link below is off unless it is switched on.
     */
    shouldShowHelpLinks?: boolean;
    shouldShowPatriotActLink?: boolean;
    /**
     * Passed straight to InputWrapper, and on unless the caller turns it off.
     */
    shouldUseDefaultValue?: boolean;
    /** Waits with the caret until the screen has opened. */
    shouldDelayAutoFocus?: boolean;
}

/** A step that asks for one text. */
export function SingleFieldStep<ID extends KnownFormID>({
    formID,
    formTitle,
    formDisclaimer,
    validate,
    onSubmit,
    enabledWhenOffline,
    inputId,
    inputLabel,
    inputMode,
    defaultValue,
    isEditing,
    shouldSaveDraft = !isEditing,
    shouldShowHelpLinks = true,
    maxLength,
    shouldUseDefaultValue = true,
    disabled = false,
    placeholder,
    shouldDelayAutoFocus = false,
    shouldShowPatriotActLink = false,
}: SingleFieldStepProps<ID>) {
    const styles = useThemeStyles();
    const buttonText = useStepButtonText(isEditing);
    // Filled by the ref callback of the input and read by the focus hook, so both must use this
    // same object.
    const input = useRef<HTMLInputElement | null>(null);
    // Takes the same flag that autoFocus gets inverted: with true the field does not grab the
    // caret at mounting and the hook is asked to place it, with false it is the other way round.
    // Change both together, or the field may be focused twice or not at all.
    useDelayedInputFocus(input, shouldDelayAutoFocus);
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={validate}
            onSubmit={onSubmit}
            enabledWhenOffline={enabledWhenOffline}
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <StepHeading>{formTitle}</StepHeading>
            {!!formDisclaimer && <Text style={[styles.textSupporting, styles.mb4]}>{formDisclaimer}</Text>}
            <InputWrapper
                formID={formID}
                InputComponent={TextInput}
                inputID={inputId}
                label={inputLabel}
                accessibilityLabel={inputLabel}
                inputMode={inputMode}
                defaultValue={defaultValue}
                maxLength={maxLength}
                placeholder={placeholder}
                disabled={disabled}
                autoFocus={!shouldDelayAutoFocus}
                shouldUseDefaultValue={shouldUseDefaultValue}
                shouldSaveDraft={shouldSaveDraft}
                ref={(control) => {
                    // React passes null when the input goes away, and the control's type may be
                    // wider than an input element. Both cases end as null, so the hook never holds
                    // a stale or unfitting element.
                    input.current = control instanceof HTMLInputElement ? control : null;
                }}
            />
            {shouldShowHelpLinks && <HelpLinks containerStyles={styles.mt4} />}
            {shouldShowPatriotActLink && <PatriotActLink containerStyles={styles.mt4} />}
        </FormProvider>
    );
}
