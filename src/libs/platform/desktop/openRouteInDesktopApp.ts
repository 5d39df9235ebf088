import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {getBrowser} from '../device/Browser';

let isOpening = false;

/** Whether the page unloads only because its address is opened in the desktop app. */
export const isOpeningRouteInDesktop = () => isOpening;

export const resetIsOpeningRouteInDesktop = () => {
    isOpening = false;
};

/** Hands what the browser shows over to the desktop app, signed in when a token goes along. */
export function openRouteInDesktopApp(shortLivedAuthToken = '', email = '', initialRoute = '') {
    const {pathname, search, hash} = window.location;
    const route = pathname === `/${ROUTES.DESKTOP_SIGN_IN_REDIRECT}` ? '/r' : initialRoute || pathname;
    const params = new URLSearchParams({exitTo: `${route}${search}${hash}`});
    if (email && shortLivedAuthToken) {
        params.set('email', email);
        params.set('shortLivedAuthToken', shortLivedAuthToken);
    }
    const {host} = new URL(CONFIG.TALLIVO.NEW_TALLIVO_URL);
    const link = `${CONST.DEEPLINK_BASE_URL}${host}/${ROUTES.TRANSITION_BETWEEN_APPS}?${params.toString()}`;

    if (['safari', 'firefox'].includes(getBrowser())) {
        // These would leave the page for good.
        const frame = document.createElement('iframe');
        frame.style.display = 'none';
        frame.src = link;
        document.body.append(frame);
        setTimeout(() => frame.remove());
        return;
    }
    isOpening = true;
    window.location.href = link;
}
