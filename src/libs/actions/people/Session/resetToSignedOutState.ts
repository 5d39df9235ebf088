import Lodex from '@lodex';
import {DEVICE_KEYS} from '@src/constants/keysToPreserve';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {clearSessionStorage} from '@src/libs/Navigation/tabPaths';
import {forgetUnstoredDrafts} from '@src/libs/store/unstoredDrafts';
import {getCurrentAccountID} from '@src/libs/server/Network/NetworkStore';
import {cancelPendingRequests} from '@src/libs/server/Network/transport';
import * as SequentialQueue from '@src/libs/server/Network/SequentialQueue';
import {holdAccount} from '@src/libs/server/ServerUpdates/applyNews';

/**
 * Forgets the account. With a message the sign-in page says why. Another window may have signed it out first: somebody may be signing in
 * again by then, and goes on undisturbed.
 */
export async function resetToSignedOutState(errorMessage?: string, accountID = getCurrentAccountID()): Promise<void> {
    const isSignedIn = () => getCurrentAccountID() === accountID;
    const network = Lodex.getCached(LODEXKEYS.NETWORK);
    const shouldKeepNetwork = !!network?.isOffline && !network.shouldForceOffline;
    if (isSignedIn()) {
        // A write that still waits would otherwise come back into the emptied store.
        cancelPendingRequests();
        await SequentialQueue.clear();
    }
    if (isSignedIn()) {
        await holdAccount(() => Lodex.clear([...DEVICE_KEYS, ...(shouldKeepNetwork ? [LODEXKEYS.NETWORK] : [])]));
        if (errorMessage) {
            await Lodex.merge(LODEXKEYS.SESSION, {errors: errorWithMessage(errorMessage)});
        }
    }
    clearSessionStorage();
    forgetUnstoredDrafts();
}
