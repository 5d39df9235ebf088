import CONST from '@src/constants/CONST';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import type {AddressValues} from '@src/types/lodex/FormInputs';
import {getPostalCodeError} from './getPostalCode';

/** What is wrong with an address, by input. Only some countries have states and postal codes. */
export function validateAddress(values: AddressValues): {[Name in keyof AddressValues]?: string} {
    const {country, zipPostCode} = values;
    return {
        ...getFieldRequiredErrors(values, [
            'addressLine1',
            'city',
            'country',
            ...(country === CONST.COUNTRY.US ? (['state'] as const) : []),
        ]),
        zipPostCode: getPostalCodeError(country, zipPostCode),
    };
}
