/** The client without screens: its store and its road to the service, for tests to drive. */
import Lodex, {browserDeviceKey, createCipher} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import * as ActiveClientManager from '@src/libs/server/ActiveClientManager';
import * as API from '@src/libs/server/API';
import {startRoad} from '@src/libs/server/API/start';
import {registerLogPrinter} from '@src/libs/diagnostics/Log';
import {handleLostWrite} from '@src/libs/server/Network/lostWrites';
import {listenForReconnect} from '@src/libs/server/Network/connection';
import {setShouldForceOffline} from '@src/libs/server/Network/networkState';
import * as PersistedRequests from '@src/libs/server/Network/PersistedRequests';
import {startRealtime} from '@src/libs/server/Pusher/startRealtime';

const logLines: string[] = [];
registerLogPrinter((text) => void logLines.push(text));

Lodex.init({
    keys: LODEXKEYS,
    secretKeys: [LODEXKEYS.SESSION, LODEXKEYS.CREDENTIALS, LODEXKEYS.PERSISTED_REQUESTS],
    listKeys: [LODEXKEYS.PERSISTED_REQUESTS],
    onWriteLost: handleLostWrite,
    cipher: createCipher(browserDeviceKey),
    skippableDaruzuzionMemberIDs: CONST.SKIPPABLE_DARUZUZION_MEMBER_IDS,
});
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

Object.assign(window, {client});
