/*
 * Decides from the address of the window whether the desktop app is opened, and with what. The
 * prompt sorts out hand-overs and magic links and passes the rest of the decision to the redirect.
 * That one asks the service for a short-lived token and hands it on with the email and the route;
 * without an account to continue as, it opens the app with no arguments.
 */
import CONST from '@src/constants/CONST';
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import ROUTES from '@src/constants/ROUTES';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import {openRouteInDesktopApp} from '@src/libs/platform/desktop/openRouteInDesktopApp';
import {getSession, isAnonymousUser} from '@src/libs/people/SessionUtils';

/** Continues in the desktop app what was begun in a browser; as the same user unless told otherwise. */
export async function beginDeepLinkRedirect(
    shouldAuthenticateWithCurrentAccount = true,
    isMagicLink = false,
    initialRoute = '',
): Promise<void> {
    if (isAnonymousUser()) {
        return;
    }
    const {accountID: currentUserAccountID, email} = getSession() ?? {};
    if (!currentUserAccountID || !shouldAuthenticateWithCurrentAccount) {
        openRouteInDesktopApp();
        return;
    }
    // A reply without a token and a failed request both end in the log, so the user simply stays
    // in the browser and the promise does not reject.
    try {
        const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.OPEN_OLD_DECK_LINK, {shouldRetry: false});
        if (response?.shortLivedAuthToken) {
            openRouteInDesktopApp(response.shortLivedAuthToken, email, isMagicLink ? '/r' : initialRoute);
            return;
        }
        Log.alert('Trying to redirect via deep link, but the response is empty. User likely not authenticated.', {
            response,
            shouldAuthenticateWithCurrentAccount,
            currentUserAccountID,
        });
    } catch (error) {
        Log.warn('[DeepLink] The desktop app could not be opened', {error});
    }
}

/** Offers to go on in the desktop app. A magic link for another account opens there without this one's session. */
export function promptToOpenInDesktopApp(accountID?: number, initialUrl = '') {
    const {pathname, search} = window.location;
    if (pathname.startsWith(`/${ROUTES.TRANSITION_BETWEEN_APPS}`)) {
        if (new URLSearchParams(search).get('referrer') !== CONST.PLATFORM.DESKTOP) {
            openRouteInDesktopApp();
        }
        return;
    }
    const isMagicLink = CONST.REGEX.ROUTES.VALIDATE_LOGIN.test(pathname);
    const isOwnLink = !isMagicLink || (!!accountID && pathname.includes(`${accountID}`));
    // The check comes first because the `URL` constructor throws on an empty or relative address.
    // Only the path is kept: `/r/12?x=1` on some host becomes `/r/12`.
    const initialRoute = URL.canParse(initialUrl) ? new URL(initialUrl).pathname : '';
    void beginDeepLinkRedirect(isOwnLink, isMagicLink, initialRoute);
}
