/** Signed-out addresses and pages that need no session. */
import {route} from './route';

/**
 * Keys don't have to match those of `publicRoutes`: `publicStacks` pairs `SIGN_IN_ROOT` with
 * `SIGN_IN_MODAL`. That is also the one screen here that opens in the right-hand pane.
 */
export const publicScreens = {
    SIGN_IN_ROOT: 'SignIn_Root',
    TRANSITION_BETWEEN_APPS: 'TransitionBetweenApps',
    CONNECTION_COMPLETE: 'ConnectionComplete',
    BANK_CONNECTION_COMPLETE: 'BankConnectionComplete',
    VALIDATE_LOGIN: 'ValidateLogin',
    UNLINK_LOGIN: 'UnlinkLogin',
    SIGN_IN_WITH_APPLE_DESKTOP: 'AppleSignInDesktop',
    SIGN_IN_WITH_GOOGLE_DESKTOP: 'GoogleSignInDesktop',
    SAML_SIGN_IN: 'SAMLSignIn',
    DESKTOP_SIGN_IN_REDIRECT: 'DesktopSignInRedirect',
    PUBLIC_CONSOLE_DEBUG: 'PublicConsoleDebug',
} as const;

/**
 * The two login links differ only in their first segment. Pass `validateCode` as a string, because
 * a number would lose leading zeros: `VALIDATE_LOGIN.getRoute(7, '012345')` gives 'v/7/012345'.
 */
export const publicRoutes = {
    ROOT: '',
    SIGN_IN_MODAL: 'sign-in-modal',
    TRANSITION_BETWEEN_APPS: 'transition',
    CONNECTION_COMPLETE: 'connection-complete',
    BANK_CONNECTION_COMPLETE: 'bank-connection-complete',
    VALIDATE_LOGIN: route('v/:accountID/:validateCode'),
    UNLINK_LOGIN: route('u/:accountID/:validateCode'),
    APPLE_SIGN_IN: 'sign-in-with-apple',
    GOOGLE_SIGN_IN: 'sign-in-with-google',
    SAML_SIGN_IN: 'sign-in-with-saml',
    DESKTOP_SIGN_IN_REDIRECT: 'desktop-signin-redirect',
    PUBLIC_CONSOLE_DEBUG: 'troubleshoot/console',
} as const;

/** Right-hand panes: each stack's screens in order, with their paths. */
export const publicStacks = {
    SIGN_IN: {
        [publicScreens.SIGN_IN_ROOT]: publicRoutes.SIGN_IN_MODAL,
    },
} as const;
