import CONST from '@src/constants/CONST';
import type {TranslationPath} from '@src/languages/types';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Response} from '@src/types/lodex/Response';

/** An error to show as it is. Errors are kept by the microsecond at which they happened. */
export function errorWithMessage(message: string): Errors {
    return {[Date.now() * 1000]: message};
}

/** An error that is shown in the reader's language. */
export function errorWithTranslationKey(key: TranslationPath): Errors {
    return errorWithMessage(key);
}

/** The newest of a record's errors: a text or the key of one, empty when there is none. */
export function getLatestErrorMessage(errors: Record<string, string | null | undefined> | null | undefined): string {
    const shown = Object.entries(errors ?? {}).filter(([, message]) => !!message);
    return shown.toSorted(([a], [b]) => Number(b) - Number(a))[0]?.[1] ?? '';
}

const REFUSALS: Record<string, TranslationPath> = {
    [CONST.JSON_CODE.UNABLE_TO_RETRY]: 'session.offlineMessageRetry',
    // This device has been signed out from elsewhere.
    401: 'deeplinkWrapper.expired',
    402: 'passwordForm.error.twoFactorAuthenticationEnabled',
    405: 'passwordForm.error.noAccess',
    413: 'passwordForm.error.accountLocked',
};

/** Why the service did not renew a session, for the sign-in page. */
export function getAuthenticateErrorMessage({jsonCode}: Response): TranslationPath {
    return REFUSALS[`${jsonCode}`] ?? 'passwordForm.error.fallback';
}
