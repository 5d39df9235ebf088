import SCREENS from '@src/constants/SCREENS';

/** Pages that stand for a screen only while nobody is signed in; for a user the same address opens something else. */
export const PUBLIC_PAGES = {
    SIGN_IN: 'SignInPage',
    TRANSITION: 'PublicTransitionBetweenApps',
} as const;

export const signInPages = {
    [PUBLIC_PAGES.SIGN_IN]: () => import('./sign-in/SignInPageWrapper'),
    [PUBLIC_PAGES.TRANSITION]: () => import('./links/LogInWithShortLivedAuthTokenPage'),
    [SCREENS.SIGN_IN_ROOT]: () => import('./sign-in/SignInModal'),
    [SCREENS.VALIDATE_LOGIN]: () => import('./magic-link/ValidateLoginPage'),
    [SCREENS.UNLINK_LOGIN]: () => import('./links/UnlinkLoginPage'),
    [SCREENS.SIGN_IN_WITH_APPLE_DESKTOP]: () => import('./single-sign-on/AppleSignInDesktopPage'),
    [SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP]: () => import('./single-sign-on/GoogleSignInDesktopPage'),
    [SCREENS.SAML_SIGN_IN]: () => import('./single-sign-on/SAMLSignInPage'),
};
