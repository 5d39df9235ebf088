/*
 * Checks the plain functions behind signing in against tables of input and expected result,
 * without rendering a page. They cover the path of a login in order: the typed text is read, the
 * account's state picks the next step, a delivery failure may carry a waiting time, and a
 * company's sign-in address is vetted before use.
 */
import {describe, expect, it, test, vi} from 'vitest';
import type {Account} from '@src/types/lodex/people/Account';
import type {Credentials} from '@src/types/lodex/people/Credentials';
import {getWebAddress} from '../single-sign-on/getWebAddress';
import {getSignInStep} from './getSignInStep';
import {readLogin} from './readLogin';
import {readTimeData} from './readTimeData';

// The text "12" counts as a phone number, so it gets the phone error and not the e-mail one. A
// number without a country code takes that of the device: (415) 555-0132 gains +1, while 06 12 34
// 56 78 is refused.
test.each([
    [' ilse@harborandpine.studio ', {login: 'ilse@harborandpine.studio'}],
    ['+47 912 34 501', {login: '+4791234501'}],
    ['(415) 555-0132', {login: '+14155550132'}],
    ['12', {error: 'common.error.phoneNumber'}],
    ['06 12 34 56 78', {error: 'common.error.phoneNumber'}],
    ['ilse@', {error: 'loginForm.error.invalidFormatEmailLogin'}],
    ['  ', {error: 'common.pleaseEnterEmailOrPhoneNumber'}],
])('"%s" is read as a login', (text, result) => {
    expect(readLogin(text)).toEqual(result);
});

test('a phone number without its country is one of where the device is at home', () => {
    // Answers a single read of the language; later reads get the real one again, so the rows above
    // and below keep their country.
    vi.spyOn(navigator, 'language', 'get').mockReturnValueOnce('it-IT');
    expect(readLogin('347 123 4567')).toEqual({login: '+393471234567'});
});

describe('the next step', () => {
    const credentials: Credentials = {login: 'somebody@example.com'};

    // The second row would be "signUp" by its accountExists, but a loadingForm that is still the
    // login form holds the step back.
    it.each<[string, Account, Credentials | undefined]>([
        ['login', {}, undefined],
        ['login', {accountExists: false, isLoading: true, loadingForm: 'LoginForm'}, credentials],
        ['signUp', {accountExists: false}, credentials],
        ['unlink', {accountExists: true, isSecondaryLogin: true}, credentials],
        ['smsFailure', {accountExists: true, smsDeliveryFailureStatus: {hasSMSDeliveryFailure: true}}, credentials],
        ['emailFailure', {accountExists: true, hasEmailDeliveryFailure: true}, credentials],
        ['singleSignOn', {accountExists: true, isSAMLEnabled: true, isSAMLRequired: true}, credentials],
        ['code', {accountExists: true, isSAMLEnabled: true}, credentials],
        // A magic link leaves an account and a code, but no login
        ['code', {requiresTwoFactorAuth: true}, {accountID: 5, validateCode: '123456'}],
    ])('is %s for %o', (step, account, known) => {
        expect(getSignInStep(account, known)).toBe(step);
    });
});

// A wait of "soon" is no number, so all three fields come back undefined; toEqual ignores
// undefined fields, which is why {} matches.
test.each([
    ['{"minutes":5,"hours":1,"days":2}', {days: 2, hours: 1, minutes: 5}],
    ['{"hours":"soon"}', {}],
    ['[]', undefined],
    ['later', undefined],
    [undefined, undefined],
])('the wait in %s', (message, data) => {
    expect(readTimeData(message)).toEqual(data);
});

// Script and file addresses are well-formed URLs, so only the test of their protocol turns them
// away.
test.each([
    ['https://login.company.example/saml', 'https://login.company.example/saml'],
    ['javascript:alert(1)', undefined],
    ['file:///etc/passwd', undefined],
    [undefined, undefined],
])('single sign-on goes on at %s only when that is a page of the web', (url, address) => {
    expect(getWebAddress(url)).toBe(address);
});
