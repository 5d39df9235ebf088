import {memoize} from 'es-toolkit';
import {getCountryCallingCode, isSupportedCountry, parsePhoneNumberFromString} from 'libphonenumber-js/max';
import type {CountryCode} from 'libphonenumber-js/max';
import CONST from '@src/constants/CONST';

interface PhoneNumberForms {
    input: string;
    e164: string;
    international: string;
    national: string;
    rfc3966: string;
    significant: string;
}

export interface ParsedPhoneNumber {
    /** A number that can exist in its region. */
    valid: boolean;
    /** Has the length of a phone number. */
    possible: boolean;
    /** The country's calling code. */
    countryCode?: number;
    regionCode?: string;
    /** Absent when the text is nothing like a phone number. */
    number?: PhoneNumberForms;
}

interface ParseOptions {
    /** The country of numbers that are written without one, such as "US". */
    regionCode?: CountryCode;
}

const NOT_A_NUMBER: ParsedPhoneNumber = {valid: false, possible: false};
/** A North American number with one 1 too many, or one of another country, such as 06 12 34 56 78: no area code there begins so. */
const FOREIGN_TO_AMERICA = /^\+1(?:1\d{10}|[01]\d{9})$/;

function parse(text: string, {regionCode}: ParseOptions): ParsedPhoneNumber {
    const phoneNumber = parsePhoneNumberFromString(text, {defaultCountry: regionCode, extract: false});
    if (!phoneNumber) {
        return NOT_A_NUMBER;
    }
    return {
        valid: phoneNumber.isValid(),
        possible: phoneNumber.isPossible(),
        countryCode: Number(phoneNumber.countryCallingCode),
        regionCode: phoneNumber.country,
        number: {
            input: text,
            e164: phoneNumber.number,
            international: phoneNumber.formatInternational(),
            national: phoneNumber.formatNational(),
            rfc3966: phoneNumber.getURI(),
            significant: phoneNumber.nationalNumber,
        },
    };
}

/** Lists ask for it with everybody's name. */
const getCountryCodeOf = memoize((language: string): number => {
    const {region = ''} = new Intl.Locale(language).maximize();
    return isSupportedCountry(region) ? Number(getCountryCallingCode(region)) : CONST.DEFAULT_COUNTRY_CODE;
});

/** The calling code where the device is at home, for as long as the service has not said where the user is. */
export const getDeviceCountryCode = () => getCountryCodeOf(navigator.language);

/** Reads a typed or stored phone number. Never throws; what is no phone number is neither possible nor valid. */
export function parsePhoneNumber(text: string, options: ParseOptions = {}): ParsedPhoneNumber {
    const result = parse(text, options);
    if (!result.possible) {
        return result;
    }
    const bare = text.replace(CONST.REGEX.SPECIAL_CHARS_WITHOUT_NEWLINE, '');
    if (!CONST.REGEX.PHONE_NUMBER.test(bare)) {
        const forms = {input: text, e164: bare, international: bare, national: bare, rfc3966: `tel:${bare}`, significant: bare};
        return {...result, ...NOT_A_NUMBER, number: forms};
    }
    if (FOREIGN_TO_AMERICA.test(bare)) {
        const rest = bare.slice(2);
        const forms = {
            input: text,
            e164: bare,
            international: `+1 ${rest}`,
            national: rest,
            rfc3966: `tel:+1-${rest}`,
            significant: rest,
        };
        return {...result, ...NOT_A_NUMBER, number: forms};
    }
    return result;
}
