import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import {getDesktopBridge} from './desktopBridge';

let token: string | undefined;

/** The token of the hand-over link that opened this page. The desktop keeps it out of the address, and tells it once. */
export function getHandOverToken(): string {
    if (token === undefined) {
        const answer = getDesktopBridge()?.sendSync(DESKTOP_EVENTS.REQUEST_HAND_OVER_TOKEN);
        token = typeof answer === 'string' ? answer : '';
    }
    return token;
}
