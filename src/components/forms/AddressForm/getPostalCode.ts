import CONST from '@src/constants/CONST';

const isCountry = (code: string): code is keyof typeof CONST.COUNTRY_ZIP_REGEX_DATA => code in CONST.COUNTRY_ZIP_REGEX_DATA;

/** What postal codes look like in a country; nothing where there are none. */
export function getPostalCode(country: string) {
    return isCountry(country) ? CONST.COUNTRY_ZIP_REGEX_DATA[country] : {};
}
