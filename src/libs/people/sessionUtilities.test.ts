/*
 * Checks how links, routes, phone numbers and mail addresses are judged around signing in, by
 * tables of inputs with their expected answers and a few single cases. The functions are called
 * directly with plain values, so no case depends on another.
 */
import {expect, test} from 'vitest';
import {canAnonymousUserAccessRoute, isLoggingInAsNewUser} from './SessionUtils';
import {areEmailsFromSamePrivateDomain, getPhoneLogin, isDomainPublic, validateNumber} from './LoginUtils';

// The position of the parameter and the encoding of "@" make no difference. A link without an
// email counts as somebody else's, and other_email must not be taken for email.
test.each([
    ['https://new.example/transition?email=ilse@harbor.studio&exitTo=r', false],
    ['https://new.example/transition?email=ilse%40harbor.studio', false],
    ['/transition?exitTo=r/1&email=ilse@harbor.studio', false],
    ['/transition?email=priya@harbor.studio', true],
    ['/transition?other_email=ilse@harbor.studio', true],
    ['/transition', true],
])('the link %s signs in somebody else: %s', (link, expected) => {
    expect(isLoggingInAsNewUser(link, 'ilse@harbor.studio')).toBe(expected);
});

test('an address with a plus is recognised however the link writes it', () => {
    expect(isLoggingInAsNewUser('/transition?email=a+b@harbor.studio', 'a+b@harbor.studio')).toBe(false);
    expect(isLoggingInAsNewUser('/transition?email=a%2Bb%40harbor.studio', 'a+b@harbor.studio')).toBe(false);
});

test.each([
    ['/r/123', true],
    ['r/123/456?backTo=/home', true],
    ['r/123/details', true],
    ['r/123/details/shareCode', true],
    ['r/123/settings', false],
    ['v/12/345678', true],
    ['valetor', true],
    ['settings/security', false],
])('a visitor may open %s: %s', (route, expected) => {
    expect(canAnonymousUserAccessRoute(route)).toBe(expected);
});

// A bare national number takes the given code, but "(415) 555-0132" becomes +1 even under 44. A
// leading 00 stands for the plus. "47 912 34 501" isn't given its 47 twice, whereas "390 212 3456"
// does get 39 in front.
test.each([
    ['4155550132', 1, '+14155550132'],
    ['12', 1, '+12'],
    ['347 123 4567', 39, '+393471234567'],
    ['(415) 555-0132', 44, '+14155550132'],
    ['0047 912 34 501', 49, '+4791234501'],
    ['47 912 34 501', 47, '+4791234501'],
    ['390 212 3456', 39, '+393902123456'],
    ['2027', 49, '+2027'],
    ['', 1, ''],
])('"%s", typed where numbers begin with +%s, is read as %s', (text, countryCode, expected) => {
    expect(getPhoneLogin(text, countryCode)).toBe(expected);
});

test('only whole phone numbers are logins', () => {
    expect(validateNumber('+14155550132')).toMatch(/^\+14155550132@/);
    expect(validateNumber('ilse@harbor.studio')).toBe('');
});

test('only addresses of one company belong together', () => {
    expect(areEmailsFromSamePrivateDomain('a@harbor.studio', 'b@Harbor.Studio')).toBe(true);
    expect(areEmailsFromSamePrivateDomain('a@gmail.com', 'b@gmail.com')).toBe(false);
    expect(isDomainPublic('GMAIL.com')).toBe(false);
});
