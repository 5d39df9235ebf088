import CONST from '@src/constants/CONST';
import type {Account} from '@src/types/lodex/people/Account';
import type {Credentials} from '@src/types/lodex/people/Credentials';

export type SignInStep = 'login' | 'code' | 'signUp' | 'unlink' | 'singleSignOn' | 'emailFailure' | 'smsFailure';

/** Whether the magic code has been accepted and the account asks for a second factor. */
export function isSecondFactorNeeded(account: Account | undefined, credentials: Credentials | undefined): boolean {
    return !!account?.requiresTwoFactorAuth && !!credentials?.validateCode;
}

/** Which step of signing in comes next, by what the service has said of the login. */
export function getSignInStep(account: Account | undefined, credentials: Credentials | undefined): SignInStep {
    if (isSecondFactorNeeded(account, credentials)) {
        return 'code';
    }
    // The reply comes in parts: the login stays until all of them are there
    if (!credentials?.login || account?.loadingForm === CONST.FORMS.LOGIN_FORM) {
        return 'login';
    }
    if (account?.accountExists === false) {
        return 'signUp';
    }
    if (account?.isSecondaryLogin) {
        return 'unlink';
    }
    if (account?.smsDeliveryFailureStatus?.hasSMSDeliveryFailure) {
        return 'smsFailure';
    }
    if (account?.hasEmailDeliveryFailure) {
        return 'emailFailure';
    }
    return account?.isSAMLRequired ? 'singleSignOn' : 'code';
}
