import {COUNTRY_ZIP_REGEX_DATA} from '@src/constants/const/postalCodes';

const isCountry = (code: string): code is keyof typeof COUNTRY_ZIP_REGEX_DATA => code in COUNTRY_ZIP_REGEX_DATA;

/** What postal codes look like in a country; nothing where there are none. */
export function getPostalCode(country: string) {
    return isCountry(country) ? COUNTRY_ZIP_REGEX_DATA[country] : {};
}
