export {navigateToExitTo} from '@src/libs/actions/platform/App/navigateToExitTo';
export {hasStashedSession, isAnonymousUser, isSupportAuthToken} from '@src/libs/people/SessionUtils';
export {clearAccountMessages, clearSessionErrors, discardSignInData, handleSAMLLoginError, putAccountError} from './accountMessages';
export {cleanupSession, cleanupSession as onSignedInRootUnmount} from './cleanupSession';
export {requestUnlinkValidationLink, resetSMSDeliveryFailureStatus, unlinkLogin} from './logins';
export {beginSignIn, isValidateCodeFormSubmitting, resendValidateCode, signIn, signInWithValidateCode, signUpUser} from './signIn';
export {onSignOut, runIfActionAllowed, runUnlessAnonymous, signOutAndRedirectToSignIn} from './signOut';
export {prepareAutoAuthState, signInWithShortLivedToken, signInWithSupportToken} from './tokenSignIn';
export {
    clearTwoFactorAuthData,
    clearTwoFactorAuthRequirementError,
    quitAndNavigateBack,
    setCodesAreCopied,
    toggleTwoFactorAuth,
    validateTwoFactorAuth,
} from './twoFactorAuth';
export {AddWorkEmail, MergeIntoAccountAndLogin} from './workEmail';
