import {TRIAL_PAGES} from '@src/constants/commands';
import {getTrialPageURL, requestShortLivedAuthToken} from '@src/libs/actions/platform/Link';

const [WIDTH, HEIGHT] = [700, 600];

let bankWindow: Window | null = null;

/** Opens the bank's sign-in page in a window of its own, or shows it anew in the one that is open. */
export async function openBankWindow(policyID: string, feed: string) {
    const authToken = await requestShortLivedAuthToken();
    if (!authToken) {
        throw new Error('The service gave no token for the page of the bank');
    }
    const address = getTrialPageURL(TRIAL_PAGES.CARD_FEED_BANK, {policyID, feed, authToken});
    const place = `left=${(window.screen.width - WIDTH) / 2},top=${(window.screen.height - HEIGHT) / 2}`;
    bankWindow = window.open(address, 'popupWindow', `width=${WIDTH},height=${HEIGHT},${place},scrollbars=yes,resizable=yes`);
}

export function closeBankWindow() {
    bankWindow?.close();
    bankWindow = null;
}
