/*
 * Validates a shipping address for both the address step and the choice of the flow's starting
 * step, combining required fields, length limits and the country's postal code rule.
 */
import {getPostalCodeError} from '@src/components/forms/AddressForm/getPostalCode';
import CONST from '@src/constants/CONST';
import {getLengthError} from '@src/libs/validation/getLengthError';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import type {AddressValues} from '@src/types/lodex/FormInputs';

/** What keeps a card from being sent to an address, by input. */
export function getShippingAddressErrors(values: AddressValues): Partial<AddressValues> {
    const {addressLine2, city, state, country, zipPostCode} = values;
    const missing = getFieldRequiredErrors(values, ['addressLine1', 'city', 'country', 'state']);
    // These keys replace the spread ones, so city and state must fall back to their missing error:
    // an empty city has length 0, passes the limit and gets missing.city. An American state is
    // picked from a list and needs no length check. Whether an empty postal code is allowed
    // depends on the country: it is fine for IE but wrong for US.
    return {
        ...missing,
        addressLine2: getLengthError(addressLine2.length, CONST.FORM_CHARACTER_LIMIT),
        city: getLengthError(city.length, CONST.FORM_CHARACTER_LIMIT) ?? missing.city,
        state: (country === CONST.COUNTRY.US ? undefined : getLengthError(state.length, CONST.STATE_CHARACTER_LIMIT)) ?? missing.state,
        zipPostCode: getPostalCodeError(country, zipPostCode),
    };
}
