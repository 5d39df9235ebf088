import {Logger} from '@commonkit/Logger';
import type {LogPacket, LogReply} from '@commonkit/Logger';
import {APP_VERSION} from '@src/constants/APP_VERSION';
import CONST from '@src/constants/CONST';

const FLUSH_INTERVAL = 10 * 60 * 1000;
/** Batches made before the network layer is there wait for it; more than these are not worth keeping. */
const MAX_WAITING_PACKETS = 20;

export type LogCommandParameters = LogPacket & {
    tallivoCashAppVersion: string;
    /** The request waits for the next tick of the main request queue. */
    shouldProcessImmediately: false;
    shouldRetry: false;
    /** Sent even while unsent writes wait. */
    forceNetworkRequest: true;
    /** Clearing the main request queue keeps it. */
    canCancel: false;
};

/** Sends the command "Log" and gives the service's reply. */
export type LogSender = (parameters: LogCommandParameters) => Promise<LogReply | null | undefined> | void;

/** Prints or keeps one line; registered by what stores the client's log. */
export type LogPrinter = (text: string, extraData: unknown) => void;

let sender: LogSender | undefined;
let printer: LogPrinter | undefined;
let waiting: LogCommandParameters[] = [];
let flushTimer: ReturnType<typeof setTimeout> | undefined;

function startFlushTimer() {
    clearTimeout(flushTimer);
    flushTimer = setTimeout(() => Log.info('Flushing logs older than 10 minutes', true, {}, true), FLUSH_INTERVAL);
    // In the desktop process and in tests a waiting timer must not keep the process alive.
    if (typeof flushTimer === 'object') {
        flushTimer.unref();
    }
}

/** The client's logger. A message begins with a bracketed tag that names its source. */
const Log = new Logger({
    isDebug: true,
    maxLogLinesBeforeFlush: 150,
    clientLoggingCallback: (text, extraData) => printer?.(text, extraData),
    serverLoggingCallback: (_logger, packet) => {
        startFlushTimer();
        const parameters: LogCommandParameters = {
            ...packet,
            tallivoCashAppVersion: `tallivoCash[${CONST.PLATFORM.DESKTOP}]${APP_VERSION}`,
            shouldProcessImmediately: false,
            shouldRetry: false,
            forceNetworkRequest: true,
            canCancel: false,
        };
        if (sender) {
            return sender(parameters);
        }
        waiting = [...waiting, parameters].slice(-MAX_WAITING_PACKETS);
    },
});

startFlushTimer();

/** The network layer hands over how the command "Log" is sent; batches that waited for it go out. */
export function registerLogSender(newSender: LogSender): void {
    sender = newSender;
    const packets = waiting;
    waiting = [];
    for (const packet of packets) {
        newSender(packet)?.catch(() => undefined);
    }
}

export function registerLogPrinter(newPrinter: LogPrinter): void {
    printer = newPrinter;
}

export default Log;
