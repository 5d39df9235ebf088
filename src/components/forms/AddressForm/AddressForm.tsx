/*
 * Lets the user edit a postal address, with fields that depend on the chosen country.
 * `FormProvider` holds what is typed and hands it back as `inputValues`, from which the state
 * field, the search area and the postal code hint are chosen. When a larger part of the address
 * changes, the handlers write a whole new set of values through the form's ref. `AddressSearch`
 * gets `INPUT_NAMES` to know which field takes which part of a proposal. `validateAddress` and the
 * caller's `onSubmit` go to the provider.
 */
import {useRef} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {AddressValues} from '@src/types/lodex/FormInputs';
import {AddressSearch} from '../AddressSearch';
import {FormProvider, InputWrapper} from '../Form';
import type {FormHandle} from '../Form';
import {StateSelector} from '../StepForms';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {CountrySelector} from './CountrySelector';
import {getPostalCode} from './getPostalCode';
import {validateAddress} from './validateAddress';

/**
 * The page remounts the form by its `key` when another address arrives, since `values` serve as
 * defaults.
 */
export interface AddressFormProps {
    /** What the fields hold at first. */
    values: AddressValues;
    submitButtonText: string;
    onSubmit: (values: AddressValues) => void;
}

/**
 * The provider, all the inputs and the type of the ref must name the same form.
 */
const FORM_ID = LODEXKEYS.FORMS.HOME_ADDRESS_FORM;

/** The parts of a proposed address, by the fields that take them. */
const INPUT_NAMES = {
    street: 'addressLine1',
    street2: 'addressLine2',
    city: 'city',
    state: 'state',
    zipCode: 'zipPostCode',
    country: 'country',
    address: '',
    lat: '',
    lng: '',
    name: '',
};

/** A postal address, from the large to the small: another country, state or city empties the fields that lay in the old one. */
export function AddressForm({values, submitButtonText, onSubmit}: AddressFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Gives access to `resetForm`. It is null until the provider is mounted, hence the `?.` in the
    // handlers.
    const form = useRef<FormHandle<typeof FORM_ID>>(null);
    // An example of a postal code in the given country. Where there is no sample the falsy value
    // itself is returned, and the field gets no hint.
    const getHint = (country: string) => {
        const example = getPostalCode(country).samples;
        return example && translate('common.exampleFormat', {example});
    };
    // Two inputs share the id `state`, and exactly one of them is mounted: a selector above the
    // street for the US, a text field below it for other countries. Keep their conditions
    // opposite, or the form would have two inputs for one value, or none. While no country is
    // chosen, `countries` is undefined and does not narrow the search.
    return (
        <FormProvider
            ref={form}
            formID={FORM_ID}
            style={styles.flexGrow1}
            submitButtonStyles={styles.ph5}
            submitButtonText={submitButtonText}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            shouldReturnRefused
            validate={validateAddress}
            onSubmit={onSubmit}
        >
            {({inputValues}) => (
                <>
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={CountrySelector}
                        inputID="country"
                        defaultValue={values.country}
                        onInputChange={(country) => {
                            // Picking the country that is already set must not wipe the fields
                            // below it.
                            if (country !== inputValues.country) {
                                // `resetForm` gets the full set of values. The spread keeps both
                                // address lines, and the new country is named explicitly because
                                // `inputValues` still holds the old one from this render. Going
                                // from US, CA, Fresno, 93701 to FR leaves FR with state, city and
                                // postal code emptied. The order matters: the spread must come
                                // first, or the old values would win.
                                form.current?.resetForm({...inputValues, country, state: '', city: '', zipPostCode: ''});
                            }
                        }}
                    />
                    {inputValues.country === CONST.COUNTRY.US && (
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={StateSelector}
                            inputID="state"
                            defaultValue={values.state}
                            onInputChange={(state) => {
                                // As with the country, choosing the same state again leaves city
                                // and postal code alone.
                                if (state !== inputValues.state) {
                                    // Goes one step less far than a new country, which stays as it
                                    // is here. The free text field for a state does the same for
                                    // each change it reports, and the city field empties the
                                    // postal code alone. So a value is cleared by the parts above
                                    // it and never by those below.
                                    form.current?.resetForm({...inputValues, state, city: '', zipPostCode: ''});
                                }
                            }}
                        />
                    )}
                    <View style={[styles.ph5, styles.pt2, styles.gap4]}>
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={AddressSearch}
                            inputID="addressLine1"
                            label={translate('common.addressLine', {lineNumber: 1})}
                            defaultValue={values.addressLine1}
                            inputNames={INPUT_NAMES}
                            countries={inputValues.country ? [inputValues.country] : undefined}
                            maxLength={CONST.FORM_CHARACTER_LIMIT}
                        />
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={TextInput}
                            inputID="addressLine2"
                            label={translate('common.addressLine', {lineNumber: 2})}
                            defaultValue={values.addressLine2}
                            spellCheck={false}
                        />
                        {inputValues.country !== CONST.COUNTRY.US && (
                            <InputWrapper
                                formID={FORM_ID}
                                InputComponent={TextInput}
                                inputID="state"
                                label={translate('common.stateOrProvince')}
                                defaultValue={values.state}
                                onInputChange={(state) => form.current?.resetForm({...inputValues, state, city: '', zipPostCode: ''})}
                                spellCheck={false}
                            />
                        )}
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={TextInput}
                            inputID="city"
                            label={translate('common.city')}
                            defaultValue={values.city}
                            onInputChange={(city) => form.current?.resetForm({...inputValues, city, zipPostCode: ''})}
                            spellCheck={false}
                        />
                        <InputWrapper
                            formID={FORM_ID}
                            InputComponent={TextInput}
                            inputID="zipPostCode"
                            label={translate('common.zipPostCode')}
                            defaultValue={values.zipPostCode}
                            hint={getHint(inputValues.country)}
                            autoCapitalize="characters"
                            spellCheck={false}
                        />
                    </View>
                </>
            )}
        </FormProvider>
    );
}
