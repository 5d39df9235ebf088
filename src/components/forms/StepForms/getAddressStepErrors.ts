/*
 * Checks the street and postal code of an address step and returns an error or undefined for each.
 * Empty parts pass, so required fields have to be checked elsewhere. The street's error is a
 * translation key, while the postal code's is already translated, as it may name sample formats.
 */
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {isValidAddress} from '@src/libs/validation/contactChecks';
import {getPostalCode} from '../AddressForm/getPostalCode';

export interface StepAddress {
    street: string;
    city: string;
    state: string;
    zipCode: string;
    country: string;
}

/** What is wrong with the parts of an address that were filled in. Banks take no post boxes. */
export function getAddressStepErrors(
    {street, zipCode, country}: Omit<StepAddress, 'city' | 'state'>,
    shouldValidateZipCodeFormat: boolean,
): Partial<StepAddress> {
    const {regex, samples} = getPostalCode(country || CONST.COUNTRY.US);
    // Upper-casing lets "k1a 0b1" be tested as "K1A 0B1". A country without a pattern accepts any
    // code.
    const isZipCodeWrong = shouldValidateZipCodeFormat && !!zipCode && !!regex && !regex.test(zipCode.toUpperCase());
    const zipCodeError =
        !country || country === CONST.COUNTRY.US
            ? translateLocal('bankAccount.error.zipCode')
            : translateLocal('privatePersonalDetails.error.incorrectZipFormat', {zipFormat: samples});
    return {
        street: street && !isValidAddress(street) ? 'bankAccount.error.addressStreet' : undefined,
        zipCode: isZipCodeWrong ? zipCodeError : undefined,
    };
}
