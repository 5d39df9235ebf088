/** What signing in and out takes. Steps that only users see import their own file, since visitors load all of these. */
export {navigateToExitTo} from '@src/libs/actions/platform/App/navigateToExitTo';
export {hasStashedSession, isAnonymousUser, isSupportAuthToken} from '@src/libs/people/SessionUtils';
export {clearAccountMessages, clearSessionErrors, discardSignInData, handleSAMLLoginError, putAccountError} from './accountMessages';
export {cleanupSession, cleanupSession as onSignedInRootUnmount} from './cleanupSession';
export {requestUnlinkValidationLink, resetSMSDeliveryFailureStatus, unlinkLogin} from './logins';
export {beginSignIn, isValidateCodeFormSubmitting, resendValidateCode, signIn, signInWithValidateCode, signUpUser} from './signIn';
export {onSignOut, runIfActionAllowed, runUnlessAnonymous, signOutAndRedirectToSignIn} from './signOut';
export {prepareAutoAuthState, signInWithShortLivedToken, signInWithSupportToken} from './tokenSignIn';
