import {useEffect, useEffectEvent, useRef} from 'react';
import Lodex from '@lodex';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useInitialURL} from '@src/hooks/navigation/InitialURLContext';
import {promptToOpenInDesktopApp} from '@src/libs/actions/platform/DeepLink';
import {getDesktopBridge} from '@src/libs/platform/desktop/desktopBridge';
import {isDevelopment} from '@src/libs/platform/Environment';
import {getOperatingSystem} from '@src/libs/platform/device/getOperatingSystem';
import {getSession, isAnonymousUser} from '@src/libs/people/SessionUtils';

/** Other products wait in the browser for these to finish. */
const STAYING: readonly string[] = [`/${ROUTES.CONNECTION_COMPLETE}`, `/${ROUTES.BANK_CONNECTION_COMPLETE}`];

/** Only the Mac asks people before it opens the app, so only there may a page try. */
const canOpenDesktopApp = () => !getDesktopBridge() && getOperatingSystem() === CONST.OS.MAC_OS && !isDevelopment();

/** Offers somebody who has signed in with a browser to go on in the desktop app, once for each sign-in. */
export function useDeepLinkPrompt(isAuthenticated: boolean) {
    const {initialURL} = useInitialURL();
    const [autoAuthState] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.autoAuthState});
    const hasPrompted = useRef(false);

    const prompt = useEffectEvent(() => {
        hasPrompted.current &&= isAuthenticated;
        const {pathname} = window.location;
        const isActingForAnother =
            !!Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess?.delegate || !!initialURL?.includes('delegatorEmail=');
        if (
            !isAuthenticated ||
            hasPrompted.current ||
            !canOpenDesktopApp() ||
            isAnonymousUser() ||
            isActingForAnother ||
            autoAuthState === CONST.AUTO_AUTH_STATE.NOT_STARTED ||
            CONST.REGEX.ROUTES.UNLINK_LOGIN.test(pathname) ||
            STAYING.includes(pathname)
        ) {
            return;
        }
        hasPrompted.current = true;
        promptToOpenInDesktopApp(getSession()?.accountID, initialURL ?? undefined);
    });
    useEffect(() => prompt(), [isAuthenticated, autoAuthState]);
}
