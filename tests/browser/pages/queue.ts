/** The client without screens: its store and its road to the service, for tests to drive. */
import Lodex from '@lodex';
import * as ActiveClientManager from '@src/libs/server/ActiveClientManager';
import * as API from '@src/libs/server/API';
import {startRoad} from '@src/libs/server/API/start';
import {registerLogPrinter} from '@src/libs/diagnostics/Log';
import {listenForReconnect} from '@src/libs/server/Network/connection';
import {setShouldForceOffline} from '@src/libs/server/Network/networkState';
import * as PersistedRequests from '@src/libs/server/Network/PersistedRequests';
import {startRealtime} from '@src/libs/server/Pusher/startRealtime';
import {storeOptions} from '@src/setup/storeOptions';

/**
 * One array for the life of the page: the printer adds to it, and tests read it or add lines of
 * their own through `window.client`.
 */
const logLines: string[] = [];
// Registered before the store starts, so that lines logged during the start are kept too.
registerLogPrinter((text) => void logLines.push(text));

Lodex.init(storeOptions);
startRoad();

const client = {
    API,
    Lodex,
    ActiveClientManager,
    PersistedRequests,
    startRealtime,
    listenForReconnect,
    setShouldForceOffline,
    logLines,
};

export type TestClient = typeof client;

// The tests' only handle on these modules; it is set after the store and the road have been
// started.
Object.assign(window, {client});
