export {
    beginSignIn,
    buildLodexDataToCleanUpAnonymousUser,
    isValidateCodeFormSubmitting,
    resendValidateCode,
    signIn,
    signInWithValidateCode,
    signUpUser,
} from './signIn';
export {resetToSignedOutState} from './resetToSignedOutState';
export {signOutAndRedirectToSignIn} from './signOut';
