import CONST from '@src/constants/CONST';
import {COUNTRY_ZIP_REGEX_DATA} from '@src/constants/const/postalCodes';
import {translateLocal} from '@src/libs/formats/Localize';

const isCountry = (code: string): code is keyof typeof COUNTRY_ZIP_REGEX_DATA => code in COUNTRY_ZIP_REGEX_DATA;

/** What postal codes look like in a country; nothing where there are none. */
export function getPostalCode(country: string) {
    return isCountry(country) ? COUNTRY_ZIP_REGEX_DATA[country] : {};
}

/** What is wrong with a typed postal code. It may be left out where the country has none. */
export function getPostalCodeError(country: string, typed: string): string | undefined {
    const {regex = CONST.GENERIC_ZIP_CODE_REGEX, samples} = getPostalCode(country);
    const code = typed.trim().toUpperCase();
    if (regex.test(code)) {
        return undefined;
    }
    return code ? translateLocal('privatePersonalDetails.error.incorrectZipFormat', {zipFormat: samples}) : 'common.error.fieldRequired';
}
