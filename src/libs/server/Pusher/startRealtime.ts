/*
 * Connects to the realtime service and then subscribes to the user's events. What the socket
 * reports along the way comes to one handler, which logs it by kind and passes errors on to be
 * sorted by type and code. One kind of error also leads to a reconnect.
 */
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {authenticatePusher} from '@src/libs/server/Authentication';
import {subscribeToUserEvents} from './userEvents';
import {connect, reconnect} from '.';

const {ENSURE_BUG_BOT, PUSHER_ERROR, WEB_SOCKET_ERROR} = CONST.ERROR;
const TAG = '[PusherConnectionManager]';
const CLOSED_ABNORMALLY = 1006;
const PONG_MISSING = 4201;

function handleError(error: unknown) {
    // An error without a type is dropped and leaves no log.
    if (!isRecord(error) || !error.type) {
        return;
    }
    const data = isRecord(error.data) ? error.data : {};
    if (error.type === PUSHER_ERROR && data.code === CLOSED_ABNORMALLY) {
        Log.hmmm(`${TAG} Channels Error 1006`, {error});
        // Only a close that brings a message leads to a reconnect; without one it is just logged.
        if (data.message) {
            Log.hmmm(`${TAG} Channels Error 1006 message`, {errorMessage: data.message});
            reconnect();
        }
    } else if (error.type === PUSHER_ERROR && data.code === PONG_MISSING) {
        Log.hmmm(`${TAG} Pong reply not received`, {error});
    } else if (error.type === WEB_SOCKET_ERROR) {
        Log.hmmm(`${TAG} WebSocketError`, {error});
    } else {
        // A `PUSHER_ERROR` with any other code, or with no data, ends up here too.
        Log.alert(`${ENSURE_BUG_BOT} ${TAG} Unknown error event`, {error});
    }
}

/** Writes down what happens to the connection, and takes up a broken one again. */
function handleSocketEvent(eventName: string, data: unknown) {
    switch (eventName) {
        case 'error':
            handleError(data);
            break;
        case 'connected':
        case 'disconnected':
            Log.hmmm(`${TAG} ${eventName} event`);
            break;
        case 'state_change':
            Log.hmmm(`${TAG} state change`, {states: data});
            break;
        default:
            Log.hmmm(`${TAG} unhandled event`, {eventName});
    }
}

/** Opens the realtime connection, and takes in what the service pushes to the signed-in user. */
export async function startRealtime() {
    // When this rejects, nothing is subscribed. The subscriptions themselves are not awaited, so
    // the promise may resolve before they stand.
    await connect({authorize: authenticatePusher, onEvent: handleSocketEvent});
    subscribeToUserEvents();
}
