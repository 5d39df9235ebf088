/*
 * Takes a snapshot of the open page, the session, the network and the request queues, and writes
 * it as one warning. The values are read at the moment of the call, so the entry shows the state
 * when the wait was reported and not when it began. Requests are cut down to a few plain fields,
 * and the page's address is masked before it is logged.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Request} from '@src/types/lodex/Request';
import {isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import Log from './Log';
import {getPathFromState} from '@src/libs/Navigation/helpers/getPathFromState';
import {maskPath} from '@src/libs/Navigation/helpers/paths';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import * as MainQueue from '@src/libs/server/Network/MainQueue';
import {isAuthenticating} from '@src/libs/server/Network/NetworkStore';
import * as PersistedRequests from '@src/libs/server/Network/PersistedRequests';
import * as SequentialQueue from '@src/libs/server/Network/SequentialQueue';

/** The page that is open. Addresses may carry tokens and codes, which have no place in a log. */
function getCurrentPath(): string | undefined {
    // Reading the navigation state or building a path from it may throw. The warning is then still
    // written, just without a path.
    try {
        // The root state is asked for once navigation is ready; before that the path stays
        // undefined.
        const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
        // Without a named current route no path is built, and an empty result becomes undefined
        // too, so a path in the log is one with text in it.
        return state && navigationRef.getCurrentRoute()?.name ? maskPath(getPathFromState(state)) || undefined : undefined;
    } catch {
        return undefined;
    }
}

/**
 * Keeps the names of commands and leaves out the rest of each request. Requests without a command
 * are dropped, so this list can be shorter than the count that is logged beside it.
 */
const getCommands = (requests: readonly Request[]) => requests.map(({command}) => command).filter(Boolean);

/** Writes down what the client was doing when somebody had to wait for too long. */
export function reportLongWait(timeoutMs: number, extraLoadingContext?: Record<string, unknown>) {
    // Both records may be absent from the cache, hence the optional access below: a missing
    // session reads as not loading, and a missing network status as unknown.
    const session = Lodex.getCached(LODEXKEYS.SESSION);
    const network = Lodex.getCached(LODEXKEYS.NETWORK);
    const mainQueue = MainQueue.getAll();
    const persisted = PersistedRequests.getAll();
    const ongoing = PersistedRequests.getOngoingRequest();
    Log.warn('ActivityIndicator has been shown for longer than expected', {
        timeoutMs,
        extraLoadingContext,
        appState: {
            navigation: {currentPath: getCurrentPath()},
            session: {
                isSessionLoading: !!session?.loading,
                isAuthenticatingWithShortLivedToken: !!session?.isAuthenticatingWithShortLivedToken,
                isAuthenticatingFromNetworkStore: isAuthenticating(),
            },
            network: {
                networkStatus: network?.networkStatus ?? 'unknown',
                timeSkew: network?.timeSkew,
                shouldForceOffline: network?.shouldForceOffline,
                shouldSimulatePoorConnection: network?.shouldSimulatePoorConnection,
                shouldFailAllRequests: network?.shouldFailAllRequests,
            },
            requestQueues: {
                mainQueue: {pendingRequestsCount: mainQueue.length, queuedCommands: getCommands(mainQueue)},
                sequentialQueue: {isRunning: SequentialQueue.isRunning(), isPaused: SequentialQueue.isPaused()},
                persistedRequests: {
                    queuedRequestsCount: persisted.length,
                    queuedCommands: getCommands(persisted),
                    ongoingRequestInfo: ongoing
                        ? {command: ongoing.command, persistWhenOngoing: ongoing.persistWhenOngoing, isRollback: ongoing.isRollback}
                        : undefined,
                },
                leaderInfo: {isClientLeader: isClientTheLeader()},
            },
        },
    });
}
