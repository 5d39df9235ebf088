/*
 * Connects the client and the desktop process in both directions. The locale and whether somebody
 * is signed in go out; the news of a downloaded update and the request for the shortcuts page come
 * in. In an ordinary browser there is no bridge, so nothing is connected.
 */
import Lodex from '@lodex';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {IntlStore} from '@src/languages/IntlStore';
import {getDesktopBridge, listenToDesktop} from './desktopBridge';
import Navigation from '@src/libs/Navigation/Navigation';

const {KEYBOARD_SHORTCUTS_PAGE, LOCALE_UPDATED, SESSION_UPDATED, UPDATE_DOWNLOADED} = DESKTOP_EVENTS;

/** Answers what the desktop process asks of the client, and tells it what its menu depends on. */
export function startDesktopMessages() {
    const bridge = getDesktopBridge();
    if (!bridge) {
        return;
    }
    const sendLocale = () => bridge.send(LOCALE_UPDATED, IntlStore.getCurrentLocale());
    sendLocale();
    IntlStore.onLocaleChange(sendLocale);
    // Only a boolean leaves the page, not the token: a missing session and an empty token both
    // give false.
    Lodex.connectWithoutView({key: LODEXKEYS.SESSION, callback: (session) => bridge.send(SESSION_UPDATED, !!session?.authToken)});
    listenToDesktop(UPDATE_DOWNLOADED, async () => {
        const {showUpdateAvailableNotification} = await import('../LocalNotification');
        await showUpdateAvailableNotification();
    });
    listenToDesktop(KEYBOARD_SHORTCUTS_PAGE, () => Navigation.navigate(ROUTES.KEYBOARD_SHORTCUTS));
}
