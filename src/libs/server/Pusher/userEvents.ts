import Lodex from '@lodex';
import {isRecord} from '@lodex/values';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {MULTI_EVENT_TYPE, PUSHER_EVENT} from '@src/constants/wire';
import {isClientTheLeader} from '@src/libs/server/ActiveClientManager';
import Log from '@src/libs/diagnostics/Log';
import {getClientParts} from '@src/libs/server/clientParts';
import {triggerReconnectionCallbacks} from '@src/libs/server/Network/connection';
import {getCurrentAccountID, isOffline} from '@src/libs/server/Network/NetworkStore';
import {waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import {applyLodexUpdatesReliably, fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {applyNews, noteListener} from '@src/libs/server/ServerUpdates/applyNews';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexUpdateEvent} from '@src/types/lodex/LodexUpdatesFromServer';
import {isStarted, subscribe} from '.';
import {handlePong, startLivenessCheck, stopLivenessCheck} from './livenessCheck';
import {playSoundForMessage} from './messageSound';
import {subscribeToMultiEvent} from './multiEvents';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const NOT_THE_LEADER = '[Pusher] Received updates, but ignoring it since this is not the active client';

/** The service asks for a notification in the update itself. */
type PushedUpdate = LodexUpdate & {shouldNotify?: boolean; shouldShowPushNotification?: boolean};

/**
 * Listens for one kind of event on an account's own channel. What still comes there once somebody else is signed in is not for them. Failures
 * are logged, and the realtime client tries again by itself.
 */
async function subscribeToPrivateUserChannelEvent(eventName: string, accountID: number, onEvent: (data: unknown) => void) {
    const pusherChannelName = `${CONST.PUSHER.PRIVATE_USER_CHANNEL_PREFIX}${accountID}${CONFIG.PUSHER.SUFFIX}`;
    try {
        await subscribe(
            pusherChannelName,
            eventName,
            (data) => {
                Log.info(`[Report] Handled ${eventName} event sent by Pusher`, false, summarize(data));
                if (getCurrentAccountID() === accountID) {
                    onEvent(data);
                }
            },
            () => triggerReconnectionCallbacks('Pusher re-subscribed to private user channel'),
        );
    } catch (error) {
        Log.hmmm('Failed to subscribe to Pusher channel', {error, pusherChannelName, eventName});
    }
}

/** Logs name updates by their numbers and never hold what people wrote. */
function summarize(data: unknown) {
    const {updates: _updates, ...rest} = isRecord(data) ? data : {};
    return rest;
}

/** One push may first make an entry and then fill it in, such as the preview of a report: each is announced as it stands by now. */
function notify(updates: readonly PushedUpdate[]) {
    for (const {key, value, shouldNotify, shouldShowPushNotification} of updates) {
        if ((shouldNotify || shouldShowPushNotification) && isRecord(value)) {
            const reportID = key.replace(REPORT_ACTIONS, '');
            const entries = Lodex.getCached(`${REPORT_ACTIONS}${reportID}`);
            for (const action of Object.keys(value).flatMap((reportActionID) => entries?.[reportActionID] ?? [])) {
                getClientParts().showReportActionNotification(reportID, action);
            }
        }
    }
}

/** This window led when the record came. It takes it in also if the lead has passed on since: no other window has heard of it. */
async function applyPushedUpdates(updates: LodexUpdate[]) {
    playSoundForMessage(updates);
    if (await applyNews({updates, isForAnother: noteListener()})) {
        notify(updates);
    }
}

function receiveRecord(data: unknown) {
    const record = isRecord(data) ? data : {};
    const updates = Array.isArray(record.updates) ? (record.updates as LodexUpdateEvent[]) : [];
    if (!isClientTheLeader()) {
        Log.info(NOT_THE_LEADER);
        updates
            .filter(({eventType}) => eventType === MULTI_EVENT_TYPE.LODEX_API_UPDATE)
            .forEach((event) => playSoundForMessage(event.data));
        return;
    }
    Log.info('[subscribeToUserEvents] Applying Lodex updates');
    applyLodexUpdatesReliably({
        type: CONST.LODEX_UPDATE_TYPES.PUSHER,
        lastUpdateID: Number(record.lastUpdateID ?? CONST.DEFAULT_NUMBER_ID),
        previousUpdateID: Number(record.previousUpdateID ?? CONST.DEFAULT_NUMBER_ID),
        updates,
    }).catch((error: unknown) => Log.alert('[Pusher] A pushed record was not applied', {error}));
}

/** Nobody has applied what was pushed before this window joined its channel, or before the lead came to it. */
async function fetchWhatWasNotHeard() {
    await waitForWrites();
    const hasLoaded = !!Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT);
    if (hasLoaded && getCurrentAccountID() !== undefined && isClientTheLeader() && !isOffline()) {
        await fetchPendingUpdates();
    }
}

/** The leader alone pings. */
function watchChannel(accountID: number) {
    void subscribeToPrivateUserChannelEvent(PUSHER_EVENT.PONG, accountID, handlePong);
    startLivenessCheck();
}

let wasLeader = false;
Lodex.connectWithoutView({
    key: LODEXKEYS.ACTIVE_CLIENTS,
    callback: () => {
        const accountID = getCurrentAccountID();
        if (!isClientTheLeader()) {
            stopLivenessCheck();
        } else if (!wasLeader && isStarted() && accountID !== undefined) {
            void fetchWhatWasNotHeard();
            watchChannel(accountID);
        }
        wasLeader = isClientTheLeader();
    },
});

/** Takes in what the service pushes to the signed-in user. */
export function subscribeToUserEvents() {
    const accountID = getCurrentAccountID();
    if (accountID === undefined) {
        return;
    }
    subscribeToMultiEvent(MULTI_EVENT_TYPE.LODEX_API_UPDATE, applyPushedUpdates);
    subscribeToMultiEvent(MULTI_EVENT_TYPE.RECONNECT_APP, () => {
        getClientParts().reconnectApp();
        return Promise.resolve();
    });
    void subscribeToPrivateUserChannelEvent(PUSHER_EVENT.MULTIPLE_EVENTS, accountID, receiveRecord).then(fetchWhatWasNotHeard);
    if (!isClientTheLeader()) {
        Log.info("[Pusher PINGPONG] Not starting PING PONG because this instance isn't the leader client");
        return;
    }
    watchChannel(accountID);
}
