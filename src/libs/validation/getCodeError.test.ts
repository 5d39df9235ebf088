/*
 * Checks which codes may be sent as typed and which error the others get, where `undefined` stands
 * for no error.
 */
import {expect, test} from 'vitest';
import {getCodeError} from './getCodeError';
import type {CodeKind} from './getCodeError';

const MISSING = 'validateCodeForm.error.pleaseFillMagicCode';
const MALFORMED = 'validateCodeForm.error.incorrectMagicCode';

// Spaces alone count as a missing code, but a space before six digits makes it malformed, since
// the code is not trimmed before it is matched. Letters of a validate code must be capitals.
test.each<[CodeKind, string, string | undefined]>([
    ['validateCode', '123456', undefined],
    ['validateCode', 'ABCDEFGHI', undefined],
    ['validateCode', '   ', MISSING],
    ['validateCode', '12345', MALFORMED],
    ['validateCode', ' 123456', MALFORMED],
    ['validateCode', 'abcdefghi', MALFORMED],
    ['twoFactorAuthCode', '12345', 'passwordForm.error.incorrect2fa'],
    ['recoveryCode', 'a1b2c3d4', undefined],
    ['recoveryCode', 'a1b2-c3d4', 'recoveryCodeForm.error.incorrectRecoveryCode'],
])('a %s "%s" is checked before it is sent', (kind, code, error) => {
    expect(getCodeError(kind, code)).toBe(error);
});
