import {Logger} from '@commonkit/Logger';
import packageInfo from '../package.json' with {type: 'json'};

const FLUSH_INTERVAL = 10 * 60_000;

type LogSender = (logPacket: string) => Promise<void>;

let send: LogSender = async () => {};

/** Says where this process sends its log. It has no account and no request queue of its own. */
export function sendLogTo(serviceURL: string) {
    send = async (logPacket) => {
        const body = new FormData();
        body.append('api_setCookie', 'false');
        body.append('tallivoCashAppVersion', `tallivoCash[desktop]${packageInfo.version}`);
        body.append('logPacket', logPacket);
        await fetch(new URL('/api/Log?', serviceURL), {method: 'POST', body});
    };
}

/** The logger of the desktop process. What is out of the ordinary stands in the terminal too. */
export const log = new Logger({
    isDebug: true,
    clientLoggingCallback: (text) => {
        if (!text.startsWith('[info]')) {
            console.error(text);
        }
    },
    serverLoggingCallback: (_logger, {logPacket}) => {
        flushTimer.refresh();
        send(logPacket).catch(() => undefined);
    },
});

const flushTimer = setTimeout(() => log.info('Flushing logs older than 10 minutes', true, {}, true), FLUSH_INTERVAL).unref();
