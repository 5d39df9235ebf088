/*
 * Defines the five steps of the personal details flow: four forms and a summary. Each form takes
 * its defaults from the merged holder values and submits its own fields to one shared draft, from
 * which those values are computed again for the next step. The summary shows the result and can
 * send the holder back to a single step. The flow picks a step by its position in the exported
 * array, so the order there is part of the contract.
 */
import {useRef} from 'react';
import {Str} from '@commonkit/str';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import type {FormHandle} from '@src/components/forms/Form';
import {ConfirmationStep, DateOfBirthStep, FullNameStep, PickListRow, SingleFieldStep} from '@src/components/forms/StepForms';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {useStepButtonText} from '@src/components/forms/StepForms/useStepButtonText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {usePlaceNames} from '@src/hooks/formats/usePlaceNames';
import {useStepFormSubmit} from '@src/hooks/forms/useStepFormSubmit';
import type {SubStepProps} from '@src/hooks/forms/useSubStep';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {formatHolderAddress} from '@src/libs/cards/cardHolder';
import type {CardHolderValues} from '@src/libs/cards/cardHolder';
import {appendCountryCode, formatE164PhoneNumber} from '@src/libs/people/LoginUtils';
import {isValidPhoneNumber} from '@src/libs/validation/contactChecks';
import type {AddressValues} from '@src/types/lodex/FormInputs';
import {getShippingAddressErrors} from './getShippingAddressErrors';
import {useCardHolderValues} from './useCardHolderValues';

/**
 * The forms share this ID, so their fields gather in a single draft; the pages clear it under the
 * same key.
 */
const FORM_ID = LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM;
const {MAPPING} = CONST.MISSING_PERSONAL_DETAILS_INDEXES;

export interface HolderStepProps extends SubStepProps {
    /**
     * Stored details and draft already merged, so a step need not know which of the two a value
     * came from.
     */
    personalDetailsValues: CardHolderValues;
}

/**
 * Ties a step's submit to the shared form and its draft. The field names are checked against the
 * holder's values by type, and the wrapped onNext drops whatever arguments the submit hook might
 * pass.
 */
function usePersonalDetailsFormSubmit<FieldID extends keyof CardHolderValues>(fieldIds: readonly FieldID[], onNext: () => void) {
    return useStepFormSubmit({formId: FORM_ID, fieldIds, onNext: () => onNext(), shouldSaveDraft: true});
}

/**
 * The generic name step expects firstName and lastName as defaults, while its inputs carry the
 * legal names' IDs. Those IDs must match the submitted fields, or the names would not reach the
 * draft under the keys that the flow reads.
 */
function LegalName({personalDetailsValues: values, isEditing, onNext}: HolderStepProps) {
    const {translate} = useLocalize();
    const submit = usePersonalDetailsFormSubmit(['legalFirstName', 'legalLastName'], onNext);
    return (
        <FullNameStep
            formID={FORM_ID}
            formTitle={translate('privatePersonalDetails.enterLegalName')}
            firstNameInputID="legalFirstName"
            lastNameInputID="legalLastName"
            defaultValues={{firstName: values.legalFirstName, lastName: values.legalLastName}}
            isEditing={isEditing}
            shouldShowHelpLinks={false}
            onSubmit={submit}
        />
    );
}

/**
 * The same key, dob, names the input, the step's field and the submitted value; a change to one
 * has to be made to the others too.
 */
function DateOfBirth({personalDetailsValues: values, isEditing, onNext}: HolderStepProps) {
    const {translate} = useLocalize();
    const submit = usePersonalDetailsFormSubmit(['dob'], onNext);
    return (
        <DateOfBirthStep
            formID={FORM_ID}
            formTitle={translate('privatePersonalDetails.enterDateOfBirth')}
            stepFields={['dob']}
            dobInputID="dob"
            dobDefaultValue={values.dob}
            isEditing={isEditing}
            onSubmit={submit}
        />
    );
}

/**
 * The address step builds its own form because its state input depends on the country chosen in
 * it. Validation is the same function that the flow uses to pick its first step, so an address
 * accepted here does not send the holder back to this step later.
 */
function ShippingAddress({personalDetailsValues: values, isEditing, onNext}: HolderStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    const {countries, states} = usePlaceNames();
    // The form's handle lets the country picker reset several inputs at once, which its own change
    // callback could not do alone.
    const form = useRef<FormHandle<typeof FORM_ID>>(null);
    // All six address inputs are listed, including the optional second line, so that clearing one
    // is submitted as well.
    const submit = usePersonalDetailsFormSubmit(['addressLine1', 'addressLine2', 'city', 'state', 'zipPostCode', 'country'], onNext);

    // On the first pass the text is saved to the draft as it is typed. While editing from the
    // summary it is not, so going back leaves the earlier address as it was until the form is
    // submitted.
    const field = (inputID: keyof AddressValues, label: string) => (
        <InputWrapper
            formID={FORM_ID}
            InputComponent={TextInput}
            inputID={inputID}
            label={label}
            defaultValue={values[inputID]}
            spellCheck={false}
            shouldSaveDraft={!isEditing}
        />
    );
    // Used for inputs with a fixed set of options, with the same draft rule as the text fields.
    // The optional callback serves the country, whose change affects another input.
    const picker = (inputID: 'country' | 'state', options: Record<string, string>, onChange?: (code: string) => void) => (
        <View style={styles.mhn5}>
            <InputWrapper
                formID={FORM_ID}
                InputComponent={PickListRow}
                inputID={inputID}
                optionsList={options}
                description={translate(`common.${inputID}`)}
                modalHeaderTitle={translate(`common.${inputID}`)}
                searchInputTitle={translate('common.search')}
                defaultValue={values[inputID]}
                shouldSaveDraft={!isEditing}
                onInputChange={onChange}
            />
        </View>
    );
    // Choosing another country empties the state, because American states come from a list and
    // others are typed freely. Going from US with OR to GB keeps street, city and postal code but
    // leaves the state blank and turns its picker into a text field. Picking the same country
    // again changes nothing, so the state is not lost.
    return (
        <FormProvider
            ref={form}
            formID={FORM_ID}
            style={styles.ph5}
            submitButtonText={buttonText}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            validate={getShippingAddressErrors}
            onSubmit={submit}
        >
            {({inputValues}) => (
                <>
                    <StepHeading>{translate('privatePersonalDetails.enterAddress')}</StepHeading>
                    <View style={styles.gap4}>
                        {picker(
                            'country',
                            countries,
                            (country) => country !== inputValues.country && form.current?.resetForm({...inputValues, country, state: ''}),
                        )}
                        {field('addressLine1', translate('common.addressLine', {lineNumber: 1}))}
                        {field('addressLine2', translate('common.addressLine', {lineNumber: 2}))}
                        {field('city', translate('common.city'))}
                        {inputValues.country === CONST.COUNTRY.US
                            ? picker('state', states)
                            : field('state', translate('common.stateOrProvince'))}
                        {field('zipPostCode', translate('common.zipPostCode'))}
                    </View>
                </>
            )}
        </FormProvider>
    );
}

function PhoneNumberStep({personalDetailsValues: values, isEditing, onNext}: HolderStepProps) {
    const {translate} = useLocalize();
    // The country code is read from the hook because the step's props do not carry it; validation
    // and formatting must use the same one.
    const {countryCode} = useCardHolderValues();
    const submit = usePersonalDetailsFormSubmit(['phoneNumber'], onNext);
    // The caller trims first, so input of spaces alone arrives as an empty string and is reported
    // as required, not as an invalid number. The country code is applied before the check, so a
    // number typed in local form can pass.
    const getError = (typed: string) => {
        if (!typed) {
            return 'common.error.fieldRequired';
        }
        return isValidPhoneNumber(appendCountryCode(typed, countryCode)) ? undefined : 'common.error.phoneNumber';
    };
    // What is submitted is the number in E.164 form, not the text as typed, so the summary and the
    // command both get the international form. If formatting yields nothing, an empty string is
    // submitted.
    return (
        <SingleFieldStep
            formID={FORM_ID}
            formTitle={translate('privatePersonalDetails.enterPhoneNumber')}
            inputId="phoneNumber"
            inputLabel={translate('common.phoneNumber')}
            inputMode="tel"
            defaultValue={values.phoneNumber}
            isEditing={isEditing}
            shouldShowHelpLinks={false}
            shouldUseDefaultValue={false}
            enabledWhenOffline
            validate={({phoneNumber}) => ({phoneNumber: getError(phoneNumber.trim())})}
            onSubmit={({phoneNumber}) => submit({phoneNumber: formatE164PhoneNumber(phoneNumber.trim(), countryCode) ?? ''})}
        />
    );
}

function Summary({personalDetailsValues: values, onNext, onMove}: HolderStepProps) {
    const {translate} = useLocalize();
    // Each row pairs a step's position with a label and the value to show. The const assertion
    // keeps the labels as literal types, which translate needs to check them as known keys.
    const rows = [
        [MAPPING.LEGAL_NAME, 'personalInfoStep.legalName', Str.joinNames(values.legalFirstName, values.legalLastName)],
        [MAPPING.DATE_OF_BIRTH, 'common.dob', values.dob],
        [MAPPING.ADDRESS, 'personalInfoStep.address', formatHolderAddress(values)],
        [MAPPING.PHONE_NUMBER, 'common.phoneNumber', values.phoneNumber],
    ] as const;
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.letsDoubleCheck')}
            summaryItems={rows.map(([step, label, title]) => ({
                description: translate(label),
                title,
                shouldShowRightIcon: true,
                // The position goes to the flow's moveTo, so a row must carry the step that edits
                // its value.
                onPress: () => onMove(step),
            }))}
            onNext={() => onNext()}
        />
    );
}

/**
 * The order must match MAPPING: the flow indexes this array, and the summary jumps by those
 * positions. A step added in one place only would open the wrong form.
 */
export const SUBSTEPS = [LegalName, DateOfBirth, ShippingAddress, PhoneNumberStep, Summary];
