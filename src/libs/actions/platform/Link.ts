import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import CONFIG from '@src/constants/CONFIG';
import Log from '@src/libs/diagnostics/Log';
import {asyncOpenURL} from '@src/libs/platform/asyncOpenURL';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import {getCommandURL} from '@src/libs/server/Network/apiRoot';
import {getAuthToken, getCurrentUserEmail} from '@src/libs/server/Network/NetworkStore';
import {getUrlWithParams} from '@src/libs/text/Url';

export {openExternalLink} from '@src/libs/platform/openExternalLink';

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

export function getTrialPageURL(command: string, parameters: Record<string, string>): string {
    return getUrlWithParams(new URL(getCommandURL({command}), window.location.href).href.replace(/\?$/, ''), parameters);
}

/** Opens, signed in, a page on which the service plays an outside company. */
export function openTrialPage(command: string, parameters: Record<string, string>) {
    asyncOpenURL(requestShortLivedAuthToken(), (authToken = '') => getTrialPageURL(command, {...parameters, authToken}));
}
