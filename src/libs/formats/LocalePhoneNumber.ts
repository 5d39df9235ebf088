import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDeviceCountryCode, parsePhoneNumber} from './PhoneNumber';

const NO_BREAK_SPACE = '\u00A0';

/** Shows a phone login or number: in its national form within the given country, else with its country. Other texts stay. */
export function formatPhoneNumberWithCountryCode(text: string | null | undefined, countryCode: number): string {
    if (!text) {
        return '';
    }
    const unbroken = text.replaceAll(' ', NO_BREAK_SPACE);
    if (!unbroken.includes(CONST.SMS.DOMAIN) && !CONST.REGEX.DIGITS_AND_PLUS.test(unbroken)) {
        return unbroken;
    }
    const phoneNumber = Str.removeSMSDomain(unbroken);
    const {valid, countryCode: ownCountryCode, number} = parsePhoneNumber(phoneNumber);
    if (valid && number && ownCountryCode === countryCode) {
        return number.national;
    }
    return number?.international || phoneNumber;
}

/** The country whose numbers the user reads without their country code. */
export const getOwnCountryCode = (): number => Lodex.getCached(LODEXKEYS.COUNTRY_CODE) ?? getDeviceCountryCode();

export function formatPhoneNumber(text: string | null | undefined): string {
    return formatPhoneNumberWithCountryCode(text, getOwnCountryCode());
}

/** The login of somebody who typed a phone number; an e-mail address stays as it is. */
export function addSMSDomainIfPhoneNumber(login = ''): string {
    // Lists ask this of everybody, and nearly all have an address: to read those as numbers would take most of the time.
    if (Str.isValidEmail(login)) {
        return login;
    }
    const {possible, number} = parsePhoneNumber(login);
    return possible && number ? `${number.e164}${CONST.SMS.DOMAIN}` : login;
}
