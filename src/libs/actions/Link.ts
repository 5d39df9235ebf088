import CONFIG from '@src/constants/CONFIG';
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import {makeRequestWithSideEffects} from '@src/libs/API';
import {asyncOpenURL} from '@src/libs/asyncOpenURL';
import Log from '@src/libs/Log';
import {getAuthToken, getCurrentUserEmail} from '@src/libs/Network/NetworkStore';
import {getUrlWithParams} from '@src/libs/Url';

export {isSafeExternalLink, openExternalLink} from '@src/libs/openExternalLink';
export {openAppLink} from '@src/libs/openAppLink';

/** A token with which another client takes over this session; nothing while nobody is signed in. */
export async function requestShortLivedAuthToken(): Promise<string | undefined> {
    if (!getAuthToken()) {
        return undefined;
    }
    const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.OPEN_OLD_DECK_LINK, {shouldRetry: false});
    return response?.shortLivedAuthToken;
}

/** The address of a page of the older web product that opens signed in. */
async function buildOldDeckURL(path: string): Promise<string> {
    const address = `${CONFIG.TALLIVO.TALLIVO_URL}${path}`;
    const shortLivedAuthToken = await requestShortLivedAuthToken().catch((error: unknown) => {
        Log.hmmm('[Link] The page opens signed out', {error});
        return undefined;
    });
    return shortLivedAuthToken ? getUrlWithParams(address, {email: getCurrentUserEmail(), shortLivedAuthToken}) : address;
}

export function openOldDeckLink(path: string) {
    asyncOpenURL(buildOldDeckURL(path), (url) => url);
}
