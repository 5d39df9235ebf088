import {isValidURL} from '@commonkit/isValidURL';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {parsePhoneNumber} from '@src/libs/formats/PhoneNumber';
import {spellOutHost} from '@src/libs/text/Url';

/** "PO Box 12", "P.O. Box #12", "Post Office Box 12", "Box 12". */
const POST_BOX = /\b(?:p(?:ost)?\.?\s*o(?:ffice)?\.?\s*(?:box|b\.?)|box)\s*#?\s*\d/i;

/** Whether a text can be where somebody lives or works, which a post box is not. */
export function isValidAddress(street: string): boolean {
    return /[\p{L}\d]/u.test(street) && !POST_BOX.test(street) && !/\p{Emoji_Presentation}/u.test(street);
}

/** Of the USA, with or without the four further digits. */
export function isValidZipCode(zipCode: string): boolean {
    return CONST.REGEX.ZIP_CODE.test(zipCode.trim());
}

/** A number of any country, written with its calling code. */
export function isValidPhoneNumber(text: string): boolean {
    return parsePhoneNumber(text.trim()).possible;
}

/** A number of the USA. Without its calling code it counts only where that is allowed. */
export function isValidUSPhone(text: string, isCountryCodeOptional = false): boolean {
    const {valid, regionCode} = parsePhoneNumber(text.trim(), isCountryCodeOptional ? {regionCode: 'US'} : {});
    return valid && regionCode === CONST.COUNTRY.US;
}

export function isValidSSNLastFour(digits: string): boolean {
    return CONST.REGEX.SSN_LAST_FOUR.test(digits);
}

export function isValidSSNFullNine(digits: string): boolean {
    return CONST.REGEX.SSN_FULL_NINE.test(digits);
}

/** From 0 to 100, with or without decimals. */
export function isValidPercentage(text: string): boolean {
    return /^(?:\d+\.?\d*|\.\d+)$/.test(text.trim()) && Number(text) <= 100;
}

/** Whether an owner can hold this share beside those of the others, which are given by owner. */
export function isValidOwnershipPercentage(text: string, shares: Readonly<Record<string, number>>, ownerKey: string): boolean {
    const hundredths = Object.values({...shares, [ownerKey]: Number(text)}).reduce((sum, share) => sum + Math.round(share * 100), 0);
    return isValidPercentage(text) && hundredths <= 100 * 100;
}

export function isValidCompanyName(name: string): boolean {
    return /[\p{L}\d]/u.test(name) && !/\p{Emoji_Presentation}/u.test(name);
}

/** With or without "https://". */
export function isValidWebsite(text: string): boolean {
    const address = text.trim();
    return !/^ftp:/i.test(address) && !Str.isValidEmail(address) && isValidURL(spellOutHost(address));
}

/** The six digits by which a business is classified. */
export function isValidIndustryCode(code: string): boolean {
    return CONST.REGEX.INDUSTRY_CODE.test(code.trim());
}
