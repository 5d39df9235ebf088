import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import type {AddressValues} from '@src/types/lodex/FormInputs';
import {getPostalCode} from './getPostalCode';

/** What is wrong with an address, by input. Only some countries have states and postal codes. */
export function validateAddress(values: AddressValues): {[Name in keyof AddressValues]?: string} {
    const {country, zipPostCode} = values;
    const postalCode = getPostalCode(country);
    const errors = getFieldRequiredErrors(values, [
        'addressLine1',
        'city',
        'country',
        ...(country === CONST.COUNTRY.US ? (['state'] as const) : []),
        ...(postalCode.regex ? (['zipPostCode'] as const) : []),
    ]);
    const code = zipPostCode.trim().toUpperCase();
    if (code && postalCode.regex && !postalCode.regex.test(code)) {
        return {
            ...errors,
            zipPostCode: translateLocal('privatePersonalDetails.error.incorrectZipFormat', {zipFormat: postalCode.samples}),
        };
    }
    return errors;
}
