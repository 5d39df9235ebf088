/*
 * Runs each contact check over texts that it must take and texts that it must refuse. Several of
 * the refused ones come close to passing, such as "1e1", which Number() reads as 10 but the
 * percentage pattern rejects.
 */
import {expect, test} from 'vitest';
import * as checks from './contactChecks';

/**
 * The new share replaces the 90 stored for `self`. So 33.34 fits exactly (3333 + 3333 + 3334 =
 * 10000 hundredths), while 33.35 exceeds the limit by one.
 */
const besideOthers = (text: string) => checks.isValidOwnershipPercentage(text, {ann: 33.33, ben: 33.33, self: 90}, 'self');

test.each<[string, (text: string) => boolean, string[], string[]]>([
    ['street', checks.isValidAddress, ['12 Boxwood Lane', 'Main St, Apt B 12'], [' ', 'PO Box 12', 'p.o. box #7', 'Post Office Box 3']],
    ['ZIP code', checks.isValidZipCode, ['94110', '94110-1234'], ['9411', '94110-12']],
    ['phone', checks.isValidPhoneNumber, ['+49 30 901820'], ['901820', 'call me']],
    ['US phone', (text) => checks.isValidUSPhone(text, true), ['(415) 867-5309', '+14158675309'], ['+4930901820', '415']],
    ['percentage', checks.isValidPercentage, ['0', '7.25', '100'], ['', '100.01', '-1', '1e1']],
    ['share', besideOthers, ['33.34'], ['33.35', 'half']],
    ['company', checks.isValidCompanyName, ['3M & Söhne®'], ['--', 'Shop 🎉']],
    [
        'website',
        checks.isValidWebsite,
        ['example.com', 'https://example.com/about', 'müller.de'],
        ['example', 'me@example.com', 'javascript:alert(1)'],
    ],
])('checks a %s', (_name, isValid, good, bad) => {
    expect([...good, ...bad].filter((text) => isValid(text))).toEqual(good);
});
