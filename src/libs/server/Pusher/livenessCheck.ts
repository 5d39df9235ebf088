import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import {writeReplacingMatch} from '@src/libs/server/API';
import Log from '@src/libs/diagnostics/Log';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {isOffline} from '@src/libs/server/Network/NetworkStore';
import {rand64} from '@src/libs/basics/NumberUtils';
import {reconnect} from '.';

/** The service answers each PING over the realtime channel, so that a channel that has gone silent is noticed. In seconds. */
const PING_INTERVAL = 30;
const LATE_AFTER = 60;
const CHECK_INTERVAL = 60;
/** After this a socket is given up that only seems to be open, as after hours of sleep. Hidden windows may ping just once a minute. */
const DEAD_AFTER = 180;

let lastPing = 0;
let lastPong = 0;
/** Doubles with each new connection that stays silent too: with each one the whole client asks for what it has missed. */
let patience = DEAD_AFTER;
let hasMissedPong = false;
let pingTimer: ReturnType<typeof setInterval> | undefined;
let checkTimer: ReturnType<typeof setInterval> | undefined;
let checkDelay: ReturnType<typeof setTimeout> | undefined;

export function handlePong(event: unknown) {
    Log.info('[Pusher PINGPONG] Received a PONG event from the server', false, event);
    lastPong = Date.now();
    patience = DEAD_AFTER;
    const sentAt = isRecord(event) ? Number(event.pingTimestamp) : lastPong;
    Log.info(`[Pusher PINGPONG] The event took ${lastPong - sentAt} ms`);
    Timing.end(CONST.TIMING.PUSHER_PING_PONG);
    hasMissedPong = false;
}

function pingPusher() {
    if (isOffline()) {
        Log.info('[Pusher PINGPONG] Skipping PING because the client is offline');
        lastPong = Date.now();
        return;
    }
    const pingID = rand64();
    const pingTimestamp = Date.now();
    if (pingTimestamp - lastPing < PING_INTERVAL * 1000) {
        return;
    }
    if (pingTimestamp - lastPong > patience * 1000) {
        Log.info('[Pusher PINGPONG] Connecting again, since the server has been silent for too long');
        lastPong = pingTimestamp;
        patience *= 2;
        reconnect();
    }
    lastPing = pingTimestamp;
    void writeReplacingMatch(WRITE_COMMANDS.PUSHER_PING, {pingID, pingTimestamp});
    Log.info(`[Pusher PINGPONG] Sending a PING to the server: ${pingID} timestamp: ${pingTimestamp}`);
    Timing.start(CONST.TIMING.PUSHER_PING_PONG);
}

/** For the log alone, in words that others search it for: nothing goes offline. It is the ping that gives up a silent connection. */
function checkForLatePongReplies() {
    if (isOffline()) {
        Log.info('[Pusher PINGPONG] Skipping checkForLatePongReplies because the client is offline');
        return;
    }
    if (hasMissedPong) {
        Log.info('[Pusher PINGPONG] Skipped checking for late PONG events because a PONG has already been missed');
        return;
    }
    Log.info('[Pusher PINGPONG] Checking for late PONG events');
    const silence = Date.now() - lastPong;
    if (silence > LATE_AFTER * 1000) {
        Log.info(`[Pusher PINGPONG] The server has not replied to the PING event in ${silence} ms so going offline`);
        lastPing = Date.now();
        hasMissedPong = true;
        return;
    }
    Log.info(`[Pusher PINGPONG] Last PONG event was ${silence} ms ago so not going offline`);
}

export function stopLivenessCheck() {
    clearInterval(pingTimer);
    clearInterval(checkTimer);
    clearTimeout(checkDelay);
}

/** Pings from now on; starting again replaces the timers. */
export function startLivenessCheck() {
    Log.info(`[Pusher PINGPONG] Starting Pusher PING PONG and pinging every ${PING_INTERVAL} seconds`);
    stopLivenessCheck();
    lastPong = Date.now();
    pingTimer = setInterval(pingPusher, PING_INTERVAL * 1000);
    checkDelay = setTimeout(
        () => {
            checkTimer = setInterval(checkForLatePongReplies, CHECK_INTERVAL * 1000);
        },
        PING_INTERVAL * 2 * 1000,
    );
}
