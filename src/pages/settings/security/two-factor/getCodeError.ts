/*
 * Tells a blank code from one of the wrong shape, with messages for each kind of code; undefined
 * means that nothing is wrong.
 */
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';

/** What is wrong with a code before the service has seen it. */
export function getCodeError(code: string, isRecoveryCode = false): PlainTranslationPath | undefined {
    // Spaces alone count as blank. The patterns below get the code untrimmed.
    if (!code.trim()) {
        return isRecoveryCode ? 'recoveryCodeForm.error.pleaseFillRecoveryCode' : 'twoFactorAuthForm.error.pleaseFillTwoFactorAuth';
    }
    if (isRecoveryCode) {
        return CONST.RECOVERY_CODE_REGEX_STRING.test(code) ? undefined : 'recoveryCodeForm.error.incorrectRecoveryCode';
    }
    return CONST.REGEX.CODE_2FA.test(code) ? undefined : 'twoFactorAuthForm.error.incorrect2fa';
}
