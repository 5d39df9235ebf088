/*
 * Tells whether a typed code is missing or malformed before it is sent. The kind picks a row of
 * one table, which holds the pattern and both messages, and the result is a translation key for
 * the caller to translate.
 */
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';

export type CodeKind = 'validateCode' | 'twoFactorAuthCode' | 'recoveryCode';

/**
 * The Record type demands a row for each kind. The patterns are shared between calls, so they must
 * not carry the `g` flag, with which test() would resume from its last match.
 */
const RULES: Record<CodeKind, {pattern: RegExp; missing: PlainTranslationPath; malformed: PlainTranslationPath}> = {
    validateCode: {
        pattern: CONST.VALIDATE_CODE_REGEX_STRING,
        missing: 'validateCodeForm.error.pleaseFillMagicCode',
        malformed: 'validateCodeForm.error.incorrectMagicCode',
    },
    twoFactorAuthCode: {
        pattern: CONST.REGEX.CODE_2FA,
        missing: 'validateCodeForm.error.pleaseFillTwoFactorAuth',
        malformed: 'passwordForm.error.incorrect2fa',
    },
    recoveryCode: {
        pattern: CONST.RECOVERY_CODE_REGEX_STRING,
        missing: 'recoveryCodeForm.error.pleaseFillRecoveryCode',
        malformed: 'recoveryCodeForm.error.incorrectRecoveryCode',
    },
};

/** What is wrong with a code before the service has seen it; nothing when it can be sent as it was typed. */
export function getCodeError(kind: CodeKind, code: string): PlainTranslationPath | undefined {
    const {pattern, missing, malformed} = RULES[kind];
    if (!code.trim()) {
        return missing;
    }
    return pattern.test(code) ? undefined : malformed;
}
