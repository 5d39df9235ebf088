import {escapeText} from './escapeText';

/** Makes a phone number a login: the number in its international form, then this domain. */
export const SMS_DOMAIN = '@tallivo.sms';

/** File name endings (without the dot) that the client shows as pictures or plays as films. */
const IMAGE_EXTENSIONS = ['jpg', 'jpeg', 'jfif', 'png', 'gif', 'webp', 'svg', 'bmp', 'tif', 'tiff', 'heic', 'heif', 'avif'];
export const VIDEO_EXTENSIONS = ['mp4', 'mov', 'avi', 'wmv', 'flv', 'mkv', 'webm', '3gp', 'm4v', 'mpg', 'mpeg', 'ogv'];

/** What an e-mail address may hold before its "@": no dot at either end, none twice. */
const EMAIL_LOCAL_PART = "[\\w%+\\-](?:['&]?[\\w%+\\-]|\\.(?=[\\w%+\\-])){0,63}";
const EMAIL_DOMAIN = '(?:[a-z\\d](?:[a-z\\d\\-]{0,61}[a-z\\d])?\\.){1,20}[a-z][a-z\\d\\-]{0,61}[a-z\\d]';

/** Finds e-mail addresses in a text. @public */
export const EMAIL_IN_TEXT_REGEX = new RegExp(`(?<![\\w.%+\\-])${EMAIL_LOCAL_PART}@${EMAIL_DOMAIN}(?![\\w\\-])`, 'gi');

const EMAIL = new RegExp(`^${EMAIL_LOCAL_PART}@${EMAIL_DOMAIN}$`, 'i');
export const DOMAIN = /^(?:[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?\.){1,20}([a-z][a-z\d-]{0,61}[a-z\d])$/i;
export const SCHEME = /^([a-z][a-z\d+.-]{0,20}):\/\//i;

function extensionOf(address: string): string {
    const name = address.split(/[?#]/, 1)[0] ?? '';
    return name.slice(name.lastIndexOf('.') + 1).toLowerCase();
}

/** Whether a file name or an address ends like a picture. */
function isImage(address: string): boolean {
    return IMAGE_EXTENSIONS.includes(extensionOf(address));
}

function isPDF(address: string): boolean {
    return extensionOf(address) === 'pdf';
}

function isVideo(address: string): boolean {
    return VIDEO_EXTENSIONS.includes(extensionOf(address));
}

/** A new identifier that nobody else has, after an optional prefix. */
function guid(prefix = ''): string {
    return `${prefix}${globalThis.crypto.randomUUID()}`;
}

/** Turns a text into a piece of an identifier, the same for the same text. */
function makeID(text: string): string {
    return text
        .trim()
        .toLowerCase()
        .replace(/[^a-z\d]+/g, '_');
}

function UCFirst(text: string): string {
    return text.charAt(0).toUpperCase() + text.slice(1);
}

/** "NEW YORK" and "new york" become "New York". */
function recapitalize(text: string): string {
    return text.toLowerCase().replace(/(^|[\s\-/(])(\p{L})/gu, (_match, before: string, letter: string) => before + letter.toUpperCase());
}

function escapeForRegExp(text: string): string {
    return text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&').replaceAll('-', '\\x2d');
}

/** Replaces every occurrence; neither text is taken for a pattern. */
function replaceAll(text: string, search: string, replacement: string): string {
    return search === '' ? text : text.split(search).join(replacement);
}

function isValidEmail(text: string): boolean {
    return text.length <= 254 && EMAIL.test(text);
}

/** An address without a mailbox, such as "+@company.com", stands for everybody of its domain. */
function isDomainEmail(email: string): boolean {
    return isValidEmail(email) && !/[a-z\d]/i.test(email.slice(0, email.indexOf('@')));
}

function extractEmailDomain(email: string): string {
    return email.slice(email.lastIndexOf('@') + 1);
}

/** Whether a login is a phone number. */
function isSMSLogin(login: string): boolean {
    return login.toLowerCase().endsWith(SMS_DOMAIN);
}

function removeSMSDomain(login: string): string {
    return isSMSLogin(login) ? login.slice(0, -SMS_DOMAIN.length) : login;
}

function isValidE164Phone(phone: string): boolean {
    return /^\+[1-9]\d{6,14}$/.test(phone);
}

function isValidDomainName(text: string): boolean {
    return text.length <= 253 && DOMAIN.test(text);
}

/** A typed address made whole: trimmed, with a scheme, its host in lower case. The path stays as typed. */
function sanitizeURL(address: string, defaultScheme = 'https'): string {
    const trimmed = address.trim();
    if (trimmed === '') {
        return '';
    }
    const whole = SCHEME.test(trimmed) ? trimmed : `${defaultScheme.replace(/:?\/*$/, '')}://${trimmed}`;
    return whole.replace(/^[^:]+:\/\/[^/?#]*/, (start) => start.toLowerCase());
}

/** The number in "12.5%"; NaN when there is none. */
function percentageStringToNumber(text: string): number {
    return Number.parseFloat(text.replace('%', '').trim());
}

/** Removes all tags; text and entities stay. A lone "<" is text. */
function stripHTML(html: string): string {
    return html.replace(/<\/?[a-z!][^<>]*>/gi, '');
}

/** Chinese, Japanese and Korean names: "last,first". Some last names have kana in the middle, as 一ノ瀬. */
const SURNAME_FIRST =
    /^[\p{sc=Han}\p{sc=Hang}][\p{scx=Han}\p{scx=Hang}\p{scx=Hira}\p{scx=Kana}]*,[\p{scx=Han}\p{scx=Hang}\p{scx=Hira}\p{scx=Kana}]+$/u;

/** A whole name. Where the last name comes first, it has no blank. */
function joinNames(firstName = '', lastName = ''): string {
    return SURNAME_FIRST.test(`${lastName},${firstName}`) ? lastName + firstName : `${firstName} ${lastName}`.trim();
}

/** What somebody is called for short: the first name, or the whole one where the last name comes first. */
function shortenNames(firstName = '', lastName = ''): string {
    const wholeName = joinNames(firstName, lastName);
    return wholeName.startsWith(firstName) ? firstName : wholeName;
}

/** Helpers over texts, logins, file names and addresses. None of them changes anything, and none needs a large table: the first page loads them all. */
export const Str = {
    UCFirst,
    endsWith: (text: string, ending: string) => text.endsWith(ending),
    escapeForRegExp,
    extractEmailDomain,
    guid,
    htmlEncode: escapeText,
    isDomainEmail,
    isImage,
    isPDF,
    isSMSLogin,
    isValidDomainName,
    isValidE164Phone,
    isValidEmail,
    isVideo,
    joinNames,
    makeID,
    percentageStringToNumber,
    recapitalize,
    removeSMSDomain,
    replaceAll,
    safeEscape: escapeText,
    sanitizeURL,
    shortenNames,
    stripHTML,
};
