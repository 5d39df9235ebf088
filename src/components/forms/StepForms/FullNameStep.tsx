/*
 * Asks for a first and a last name in one form. A small list built on each render pairs the
 * caller's input IDs with labels and default values, and both the validation and the rendered
 * inputs loop over it, so the two cannot drift apart. Optional links below the inputs explain why
 * the question is asked.
 */
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getLegalNameError} from '@src/libs/validation/nameErrors';
import {FormProvider, InputWrapper} from '../Form';
import type {FormErrorsOf, FormProviderProps, InputWrapperProps, KnownFormID} from '../Form';
import {HelpLinks} from './HelpLinks';
import {PatriotActLink} from './PatriotActLink';
import {StepHeading} from './StepHeading';
import {useStepButtonText} from './useStepButtonText';

interface FullNameStepProps<ID extends KnownFormID> extends Pick<FormProviderProps<ID>, 'formID' | 'onSubmit'> {
    formTitle: string;
    /**
     * Has to differ from lastNameInputID: the IDs serve as React keys and as keys of the errors,
     * so equal ones would clash in both.
     */
    firstNameInputID: InputWrapperProps<ID, typeof TextInput>['inputID'];
    lastNameInputID: InputWrapperProps<ID, typeof TextInput>['inputID'];
    /**
     * Either name may be missing, or the whole object; the input then gets undefined as its
     * default.
     */
    defaultValues?: {firstName?: string; lastName?: string};
    /**
     * Chooses the button's text and, when true, stops both inputs from saving drafts.
     */
    isEditing: boolean;
    /**
     * Shown unless switched off, whereas the Patriot Act link has to be asked for.
     */
    shouldShowHelpLinks?: boolean;
    shouldShowPatriotActLink?: boolean;
}

/** A step that asks for a name as it stands in documents. */
export function FullNameStep<ID extends KnownFormID>({
    formID,
    formTitle,
    onSubmit,
    firstNameInputID,
    lastNameInputID,
    defaultValues,
    isEditing,
    shouldShowHelpLinks = true,
    shouldShowPatriotActLink = false,
}: FullNameStepProps<ID>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    // The order matters: it is the order on the page, and the entry at index 0 gets the focus when
    // the step opens. An entry added here is rendered and also checked as a legal name.
    const fields = [
        {inputID: firstNameInputID, label: translate('personalInfoStep.legalFirstName'), defaultValue: defaultValues?.firstName},
        {inputID: lastNameInputID, label: translate('personalInfoStep.legalLastName'), defaultValue: defaultValues?.lastName},
    ];
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={(values) => {
                // There is no separate check for required fields, so getLegalNameError is the one
                // source of messages in this form. Each name is judged alone, and a problem with
                // the first does not keep the last from being checked.
                const errors: FormErrorsOf<ID> = {};
                for (const {inputID} of fields) {
                    errors[inputID] = getLegalNameError(String(values[inputID]));
                }
                return errors;
            }}
            onSubmit={onSubmit}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <StepHeading>{formTitle}</StepHeading>
            <View style={styles.gap4}>
                {fields.map(({inputID, label, defaultValue}, index) => (
                    <InputWrapper
                        key={inputID}
                        formID={formID}
                        InputComponent={TextInput}
                        inputID={inputID}
                        label={label}
                        defaultValue={defaultValue}
                        autoFocus={index === 0}
                        spellCheck={false}
                        shouldSaveDraft={!isEditing}
                    />
                ))}
                {shouldShowHelpLinks && <HelpLinks />}
                {shouldShowPatriotActLink && <PatriotActLink />}
            </View>
        </FormProvider>
    );
}
