import CONST from '@src/constants/CONST';
import {PLAIN_COMMANDS} from '@src/constants/commands';
import type {Middleware} from '../pipeline';
import {sendRequest} from '../pipeline';
import {getAuthToken, getCurrentAccountID, isOfAnother} from '../NetworkStore';
import {TransportError} from '../transport';

const {NOT_AUTHENTICATED} = CONST.JSON_CODE;

/**
 * A reply that says that the session has run out: signs in again and sends the same request once more. A write of the queue is never
 * dropped for it: while the session can't be renewed for now, the queue tries again later.
 */
export function createRenewSession(reauthenticate: (command: string) => Promise<boolean>): Middleware {
    let renewal: Promise<boolean> | undefined;

    /** Requests that meet the expired token together share one sign-in. */
    function renew(command: string): Promise<boolean> {
        renewal ??= reauthenticate(command).finally(() => {
            renewal = undefined;
        });
        return renewal;
    }

    return async (response, request, isFromSequentialQueue) => {
        const answer = await response;
        if (
            answer?.jsonCode !== NOT_AUTHENTICATED ||
            // Without a session there is nothing to renew, and the sign-in page must stay as it is.
            !getAuthToken() ||
            // The session that has run out is one that was left, maybe in another window.
            isOfAnother(request.accountID) ||
            request.data?.skipReauthentication ||
            request.command === PLAIN_COMMANDS.AUTHENTICATE
        ) {
            return answer;
        }
        const accountID = getCurrentAccountID();
        const isRenewed = await renew(request.command);
        if (getCurrentAccountID() !== accountID) {
            // Signed out, or back in an account of one's own: the request was not made there.
            return answer;
        }
        const next = isRenewed ? await sendRequest(request) : answer;
        if (isFromSequentialQueue && next.jsonCode === NOT_AUTHENTICATED) {
            throw new TransportError('Session expired', {status: `${NOT_AUTHENTICATED}`});
        }
        return next;
    };
}
