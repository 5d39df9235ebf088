/*
 * Shows an address form whose fields depend on the country, and checks it before handing the
 * values on. The country comes from the form while it can be chosen, and otherwise from the
 * defaults or the USA; getCountry settles this for validation, drawing and submitting alike. It
 * decides whether the state is picked from a list or typed, and which country the street search is
 * limited to. Choosing another country resets the form with the other inputs kept and the state
 * emptied.
 */
import {useRef} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import CONST from '@src/constants/CONST';
import {usePlaceNames} from '@src/hooks/formats/usePlaceNames';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import {AddressSearch} from '../AddressSearch';
import {FormProvider, InputWrapper} from '../Form';
import type {FormErrorsOf, FormHandle, FormProviderProps, FormValuesOf, InputIDOf, InputWrapperProps, KnownFormID} from '../Form';
import {getAddressStepErrors} from './getAddressStepErrors';
import type {StepAddress} from './getAddressStepErrors';
import {HelpLinks} from './HelpLinks';
import {PatriotActLink} from './PatriotActLink';
import {PickListRow} from './PickListRow';
import {StepHeading} from './StepHeading';
import {useStepButtonText} from './useStepButtonText';

/**
 * An id must suit all three kinds of input, because the same field can be drawn differently: the
 * state is a pick list for the USA and a text field elsewhere.
 */
type TextInputID<ID extends KnownFormID> = InputWrapperProps<ID, typeof TextInput>['inputID'] &
    InputWrapperProps<ID, typeof AddressSearch>['inputID'] &
    InputWrapperProps<ID, typeof PickListRow>['inputID'];

interface AddressStepProps<ID extends KnownFormID> extends Pick<FormProviderProps<ID>, 'formID' | 'onSubmit'> {
    formTitle: string;
    formPOBoxDisclaimer?: string;
    /** What must not be left out. */
    stepFields: ReadonlyArray<InputIDOf<ID>>;
    /**
     * A country id makes the country part of what is submitted, even when it is not shown or
     * cannot be changed.
     */
    inputFieldsIDs: Record<'street' | 'city' | 'state' | 'zipCode', TextInputID<ID>> & {country?: TextInputID<ID>};
    defaultValues?: Partial<StepAddress>;
    onCountryChange?: (country: string) => void;
    isEditing: boolean;
    /**
     * When false, the state has no field and is no longer required, even if stepFields names it.
     */
    shouldDisplayStateSelector?: boolean;
    shouldDisplayCountrySelector?: boolean;
    /**
     * When false, a displayed country is a fixed row that cannot be pressed.
     */
    shouldAllowCountryChange?: boolean;
    shouldValidateZipCodeFormat?: boolean;
    streetTranslationKey?: PlainTranslationPath;
    shouldShowHelpLinks?: boolean;
    shouldShowPatriotActLink?: boolean;
}

/**
 * Address parts that this step has no inputs for. They are spread first into the search field's
 * inputNames, so the step's own ids are added after them.
 */
const UNUSED_PARTS = {street2: '', address: '', lat: '', lng: '', name: ''};

/** A step that asks where somebody lives or a company stands; in the USA unless it has a country. */
export function AddressStep<ID extends KnownFormID>({
    formID,
    formTitle,
    formPOBoxDisclaimer,
    onSubmit,
    stepFields,
    inputFieldsIDs: ids,
    defaultValues = {},
    onCountryChange,
    isEditing,
    shouldDisplayStateSelector = true,
    shouldDisplayCountrySelector = false,
    shouldAllowCountryChange = true,
    shouldValidateZipCodeFormat = true,
    streetTranslationKey = 'common.personalAddress',
    shouldShowHelpLinks = false,
    shouldShowPatriotActLink = false,
}: AddressStepProps<ID>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    const form = useRef<FormHandle<ID>>(null);
    const {countries, states} = usePlaceNames();
    // Set only when the user can really choose the country. Everything below tests this rather
    // than ids.country, which may be given for a country that is fixed.
    const countryID = shouldDisplayCountrySelector && shouldAllowCountryChange ? ids.country : undefined;

    // A missing value becomes an empty text and blanks at the ends are dropped. This serves the
    // checks and the country; the other values are submitted as the form gives them.
    const read = (values: FormValuesOf<ID>, inputID: TextInputID<ID>) => String(values[inputID] ?? '').trim();
    // While the country can be chosen, an empty choice stays empty and does not turn into the USA.
    // For a fixed country, an empty default does.
    const getCountry = (values: FormValuesOf<ID>) => (countryID ? read(values, countryID) : defaultValues.country || CONST.COUNTRY.US);
    const validate = (values: FormValuesOf<ID>) => {
        // A field that is not on the screen must not be required: its error would hold up the form
        // with nothing there to fill in. So the country counts only if it can be chosen, and the
        // state only if it is shown.
        const required = stepFields.filter((id) => (id !== ids.country || countryID) && (id !== ids.state || shouldDisplayStateSelector));
        const errors: FormErrorsOf<ID> = getFieldRequiredErrors(values, required);
        const address = {street: read(values, ids.street), zipCode: read(values, ids.zipCode), country: getCountry(values)};
        const {street, zipCode} = getAddressStepErrors(address, shouldValidateZipCodeFormat);
        // The required error goes first, and the result of the address check fills the place only
        // where there is none. An empty zip code that is required is thus reported as missing, not
        // as badly formed.
        errors[ids.street] ??= street;
        errors[ids.zipCode] ??= zipCode;
        return errors;
    };
    // During an edit from the summary the inputs leave the draft alone, and the new address gets
    // out through onSubmit only.
    const shouldSaveDraft = !isEditing;
    const textField = (part: 'city' | 'state' | 'zipCode', label: string) => (
        <InputWrapper
            formID={formID}
            InputComponent={TextInput}
            inputID={ids[part]}
            label={label}
            defaultValue={defaultValues[part]}
            spellCheck={false}
            shouldSaveDraft={shouldSaveDraft}
        />
    );
    // Used for the country and for the state of a US address. Only the country passes onChange, as
    // its choice affects other fields.
    const pickRow = (
        inputID: TextInputID<ID>,
        label: string,
        options: Record<string, string>,
        defaultValue?: string,
        onChange?: (value: string) => void,
    ) => (
        <InputWrapper
            formID={formID}
            InputComponent={PickListRow}
            inputID={inputID}
            isField
            optionsList={options}
            description={label}
            modalHeaderTitle={label}
            searchInputTitle={translate('common.search')}
            defaultValue={defaultValue}
            shouldSaveDraft={shouldSaveDraft}
            onInputChange={onChange}
        />
    );

    // On submit, the country is added whenever it has an id, since a fixed one has no input to
    // supply it. With an id, no selector and no default, the values go out with the USA as
    // country.
    return (
        <FormProvider
            ref={form}
            formID={formID}
            submitButtonText={buttonText}
            validate={validate}
            onSubmit={(values) => onSubmit(ids.country ? {...values, [ids.country]: getCountry(values)} : values)}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            {({inputValues}) => {
                // Taken from the current inputs on each render, so the fields below follow a new
                // choice at once.
                const country = getCountry(inputValues);
                // Does nothing when the reported country is the present one; otherwise a repeated
                // report would empty the state for no reason.
                const changeCountry = (next: string) => {
                    if (countryID && next !== country) {
                        // The current inputs are spread first so that street, city and zip code
                        // survive the reset. The state is emptied because it belongs to the old
                        // country: going from US with 'TX' to CA keeps the street but leaves the
                        // state to be filled in again.
                        form.current?.resetForm({...inputValues, [countryID]: next, [ids.state]: ''});
                        onCountryChange?.(next);
                    }
                };
                // The country has three forms: a pick list if it can be chosen, a fixed row if it
                // is only displayed, or nothing. While none is chosen, the street search gets no
                // country limit and the state is a text field, since only the USA brings up the
                // list of states.
                return (
                    <>
                        <StepHeading>{formTitle}</StepHeading>
                        <View style={styles.gap4}>
                            {!!formPOBoxDisclaimer && <Text style={styles.textSupporting}>{formPOBoxDisclaimer}</Text>}
                            {countryID && pickRow(countryID, translate('common.country'), countries, defaultValues.country, changeCountry)}
                            {shouldDisplayCountrySelector && !countryID && (
                                <MenuItemWithTopDescription
                                    description={translate('common.country')}
                                    title={countries[country]}
                                    interactive={false}
                                    outerWrapperStyle={styles.mhn5}
                                />
                            )}
                            <InputWrapper
                                formID={formID}
                                InputComponent={AddressSearch}
                                inputID={ids.street}
                                label={translate(streetTranslationKey)}
                                defaultValue={defaultValues.street}
                                inputNames={{
                                    ...UNUSED_PARTS,
                                    ...ids,
                                    state: shouldDisplayStateSelector ? ids.state : '',
                                    country: countryID ?? '',
                                }}
                                countries={country ? [country] : undefined}
                                onCountryChange={onCountryChange}
                                maxLength={CONST.FORM_CHARACTER_LIMIT}
                                shouldSaveDraft={shouldSaveDraft}
                            />
                            {textField('city', translate('common.city'))}
                            {shouldDisplayStateSelector &&
                                (country === CONST.COUNTRY.US
                                    ? pickRow(ids.state, translate('common.state'), states, defaultValues.state)
                                    : textField('state', translate('common.stateOrProvince')))}
                            {textField('zipCode', translate('common.zipPostCode'))}
                            {shouldShowHelpLinks && <HelpLinks />}
                            {shouldShowPatriotActLink && <PatriotActLink />}
                        </View>
                    </>
                );
            }}
        </FormProvider>
    );
}
