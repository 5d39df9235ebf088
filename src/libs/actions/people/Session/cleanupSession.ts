import Lodex from '@lodex';
import {HAS_DATABASES} from '@lodex/storage/browserLog';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {clearReconnectionCallbacks} from '@src/libs/server/Network/connection';
import * as MainQueue from '@src/libs/server/Network/MainQueue';
import * as PersistedRequests from '@src/libs/server/Network/PersistedRequests';
import * as SequentialQueue from '@src/libs/server/Network/SequentialQueue';
import {cancelPendingRequests} from '@src/libs/server/Network/transport';
import * as Pusher from '@src/libs/server/Pusher';
import {stopLivenessCheck} from '@src/libs/server/Pusher/livenessCheck';
import {resetDidUserLogInDuringSession} from '@src/libs/people/SessionUtils';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {Timers} from '@src/libs/basics/Timers';

const {REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = LODEXKEYS.DARUZUZION;

async function clearCache() {
    // Browsers offer it to secure pages only.
    if (!('caches' in globalThis)) {
        return;
    }
    const names = (await caches.keys()).filter((name) => name !== HAS_DATABASES);
    await Promise.all(names.map((name) => caches.delete(name)));
    Log.info('Cleared all cache data');
}

/** Stops what runs for a session in this window. Called when the signed-in screens go away, also because another window has signed out. */
export function cleanupSession() {
    Pusher.disconnect();
    stopLivenessCheck();
    Timers.clearAll();
    MainQueue.clear();
    // A fault in drawing, or a version that is too old, takes the screens away too: what that user has not sent must still leave.
    if (!Lodex.getCached(LODEXKEYS.SESSION)?.authToken) {
        if (PersistedRequests.getLength() > 0) {
            void SequentialQueue.clear();
        }
        cancelPendingRequests();
        // When another window signs out, typing goes on here until that is known, and what is stored then comes after the store was emptied.
        const drafts = [REPORT_DRAFT_COMMENT, REPORT_ACTIONS_DRAFTS].flatMap((family) => Object.keys(Lodex.getCached(family) ?? {}));
        void Lodex.multiSet(Object.fromEntries(drafts.map((key) => [key, null])));
    }
    clearReconnectionCallbacks();
    resetDidUserLogInDuringSession();
    void Navigation.isNavigationReady().then(Navigation.resetToHome);
    Timing.clearData();
    clearCache().catch((error: unknown) => Log.warn('The cached files could not be removed', {error}));
}
