import type {Answer} from '../Command';
import type {Fields} from '../store/records';

export const REFUSED: Answer = {jsonCode: 403, message: 'Not allowed here'};
export const NOT_AUTHORIZED: Answer = {jsonCode: 401, message: '401 Not authorized'};
export const WRONG_CODE = 'validateCodeForm.error.incorrectMagicCode';
export const WRONG_SECOND_FACTOR = 'passwordForm.error.incorrect2fa';

/** Errors are keyed by the time they happened, in microseconds. */
export function errorNow(text: string): Fields {
    return {[Date.now() * 1000]: text};
}
