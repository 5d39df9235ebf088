import {getPostalCode} from '@src/components/forms/AddressForm/getPostalCode';
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {getLengthError} from '@src/libs/validation/getLengthError';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import type {AddressValues} from '@src/types/lodex/FormInputs';

const REQUIRED = 'common.error.fieldRequired';

function getPostalCodeError(country: string, typed: string) {
    const {regex = CONST.GENERIC_ZIP_CODE_REGEX, samples} = getPostalCode(country);
    const code = typed.trim().toUpperCase();
    if (regex.test(code)) {
        return undefined;
    }
    return code ? translateLocal('privatePersonalDetails.error.incorrectZipFormat', {zipFormat: samples}) : REQUIRED;
}

/** What keeps a card from being sent to an address, by input. */
export function getShippingAddressErrors(values: AddressValues): Partial<AddressValues> {
    const {addressLine2, city, state, country, zipPostCode} = values;
    const missing = getFieldRequiredErrors(values, ['addressLine1', 'city', 'country', 'state']);
    return {
        ...missing,
        addressLine2: getLengthError(addressLine2.length, CONST.FORM_CHARACTER_LIMIT),
        city: getLengthError(city.length, CONST.FORM_CHARACTER_LIMIT) ?? missing.city,
        state: (country === CONST.COUNTRY.US ? undefined : getLengthError(state.length, CONST.STATE_CHARACTER_LIMIT)) ?? missing.state,
        zipPostCode: getPostalCodeError(country, zipPostCode),
    };
}
