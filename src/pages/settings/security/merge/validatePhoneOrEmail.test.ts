/*
 * Checks the messages of validatePhoneOrEmail for good and bad logins and for a missing consent,
 * against the real English texts.
 */
import {beforeAll, expect, test} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {translateLocal} from '@src/libs/formats/Localize';
import {validatePhoneOrEmail} from './validatePhoneOrEmail';

// The expected values are English sentences, so the language has to be loaded before any case
// runs.
beforeAll(() => IntlStore.load('en'));

const check = (phoneOrEmail: string | undefined, consent = true) =>
    validatePhoneOrEmail({phoneOrEmail, consent}, {countryCode: 47, refusedLogin: 'ilse@harborandpine.studio', translate: translateLocal});

// A row without a third entry uses its name as the input. The local number passes because check
// supplies 47 as its country code.
test.each([
    ['jonas@harborandpine.studio', undefined],
    ['+4791234501', undefined],
    ['a local number', undefined, '912 34 501'],
    ['nothing', 'Please enter an email or phone number', ''],
    ['white space', 'The email entered is invalid. Please fix the format and try again.', '   '],
    ['the own login', 'Please enter a valid email address', ' ilse@harborandpine.studio '],
    ['a number that is too short', expect.stringContaining('Please enter a valid phone number'), '+47 12'],
    ['half an address', 'The email entered is invalid. Please fix the format and try again.', 'jonas@'],
])('%s', (name, error, text = name) => {
    expect(check(text).phoneOrEmail).toEqual(error);
});

test('a missing consent is told whatever the login', () => {
    expect(check('jonas@harborandpine.studio', false)).toEqual({consent: 'This field is required'});
    // Comparing the list of keys also fixes their order, which toEqual on an object would ignore.
    expect(Object.keys(check('', false))).toEqual(['phoneOrEmail', 'consent']);
});
