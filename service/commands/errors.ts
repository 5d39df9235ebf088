import CONST from '@src/constants/CONST';
import type {Answer} from '../Command';

export const REFUSED: Answer = {jsonCode: 403, message: 'Not allowed here'};
export const NOT_AUTHORIZED: Answer = {jsonCode: 401, message: '401 Not authorized'};
export const WRONG_CODE = 'validateCodeForm.error.incorrectMagicCode';

/** What is wrong with a second factor: a code of the authenticator app, or a recovery code in its place. */
export const getSecondFactorError = (code: string) =>
    CONST.REGEX.CODE_2FA.test(code) ? 'passwordForm.error.incorrect2fa' : 'recoveryCodeForm.error.incorrectRecoveryCode';

/** Errors are keyed by the time they happened, in microseconds. This one is newer than the client's general one, also in the same millisecond. */
export function errorNow(text: string): Record<string, string> {
    return {[Date.now() * 1000 + 1]: text};
}
