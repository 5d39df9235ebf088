import {PUBLIC_DOMAINS_SET} from '@commonkit/PUBLIC_DOMAINS_SET';
import {Str} from '@commonkit/str';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import {parsePhoneNumber} from '@src/libs/formats/PhoneNumber';

/** Addresses of the service itself. One can write to them, but nobody mentions them, and they join no group. */
export const SERVICE_LOGINS: ReadonlySet<string> = new Set(CONST.TALLIVO_EMAILS.filter((email) => email !== CONST.EMAIL.VALETOR));

export function getPhoneNumberWithoutSpecialChars(text: string): string {
    return text.replace(CONST.REGEX.SPECIAL_CHARS_WITHOUT_NEWLINE, '');
}

/**
 * A number with its country, where 00 stands for the plus, which may also be left out before the given country. A number without any is of
 * that country when it exists there, or else of America, where that is possible. In some countries nearly any digits could be a number, such
 * as a year that somebody searches for.
 */
export function appendCountryCode(phone: string, countryCode: number): string {
    const typed = phone.replace(/^00/, '+');
    if (typed.startsWith('+')) {
        return typed;
    }
    const whole = `+${typed}`;
    const atHome = `+${countryCode}${typed}`;
    const inAmerica = `+${CONST.DEFAULT_COUNTRY_CODE}${typed}`;
    // No zero follows a country. In Italy, mobile numbers begin with 390
    if (typed.startsWith(String(countryCode)) && !typed.startsWith(`${countryCode}0`) && parsePhoneNumber(whole).valid) {
        return whole;
    }
    if (parsePhoneNumber(atHome).valid) {
        return atHome;
    }
    return parsePhoneNumber(inAmerica).possible ? inAmerica : whole;
}

/** What somebody typed as a phone number, as the beginning of a login. */
export function getPhoneLogin(text: string, countryCode: number): string {
    return text ? appendCountryCode(getPhoneNumberWithoutSpecialChars(text), countryCode) : '';
}

/** The login of a phone number; empty when it is none. */
export function validateNumber(phone: string): string {
    const {possible, number} = parsePhoneNumber(phone);
    return possible && number && Str.isValidE164Phone(number.e164) ? `${number.e164}${CONST.SMS.DOMAIN}` : '';
}

export function formatE164PhoneNumber(phone: string, countryCode: number): string | undefined {
    return parsePhoneNumber(appendCountryCode(phone, countryCode)).number?.e164;
}

/** Whether a text is a phone number rather than an e-mail address, finished or not. */
export function isPhoneShaped(text: string): boolean {
    return /^\+?\d+$/.test(getPhoneNumberWithoutSpecialChars(text.trim()));
}

export function getEmailDomain(email: string): string {
    return Str.extractEmailDomain(email).toLowerCase();
}

/** Whether anybody can get an address at this domain. */
export function isDomainPublic(domain: string): boolean {
    return PUBLIC_DOMAINS_SET.has(domain);
}

export function isEmailPublicDomain(email: string): boolean {
    return isDomainPublic(getEmailDomain(email));
}

/** Whether two addresses belong to people of one company. */
export function areEmailsFromSamePrivateDomain(first: string, second: string): boolean {
    const domain = getEmailDomain(first);
    return !isDomainPublic(domain) && domain === getEmailDomain(second);
}

/** Asks where single sign-on goes on. The reply is for the caller to check before it opens the address. */
export async function postSAMLLogin(formData: FormData): Promise<{url?: string}> {
    try {
        const response = await fetch(CONFIG.TALLIVO.SAML_URL, {method: 'post', body: formData, credentials: 'omit'});
        if (response.ok) {
            return await response.json();
        }
    } catch {
        // What a browser says of a lost connection or an unreadable reply is no text for people
    }
    throw new Error('An error occurred while logging in. Please try again');
}

/** Whether somebody belongs to the maker's staff. */
export function isStaffLogin(login: string): boolean {
    const {TALLIVO_EMAIL_DOMAIN, TALLIVO_TEAM_EMAIL_DOMAIN} = CONST.EMAIL;
    return login.endsWith(TALLIVO_EMAIL_DOMAIN) || login.endsWith(TALLIVO_TEAM_EMAIL_DOMAIN);
}
