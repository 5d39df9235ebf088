import {randomInt} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import Log from '@src/libs/diagnostics/Log';

const {MIN_RETRY_WAIT_TIME_MS, MAX_RANDOM_RETRY_WAIT_TIME_MS, MAX_RETRY_WAIT_TIME_MS} = CONST.NETWORK;

/** Spreads the retries of a queue: a random first wait, then doubled ones. */
export class RequestThrottle {
    /** The last wait handed out; 0 when there was none. */
    private requestWaitTime = 0;
    private requestRetryCount = 0;
    private timeoutID: ReturnType<typeof setTimeout> | undefined;
    private endWait: (() => void) | undefined;

    constructor(private readonly name: string) {}

    /** Begins a new series. A pending wait ends at once, so that the queue behind it goes on. */
    clear() {
        this.requestWaitTime = 0;
        this.requestRetryCount = 0;
        if (this.timeoutID) {
            Log.info(`[RequestThrottle - ${this.name}] clearing timeoutID: ${String(this.timeoutID)}`);
            clearTimeout(this.timeoutID);
            this.timeoutID = undefined;
            this.endWait?.();
        }
        Log.info(`[RequestThrottle - ${this.name}] cleared`);
    }

    /** Allows as many tries again, at the pace that it has reached: whoever is overloaded gets no new rush. */
    goOn() {
        this.requestRetryCount = 0;
    }

    getRequestWaitTime(): number {
        this.requestWaitTime = this.requestWaitTime
            ? Math.min(this.requestWaitTime * 2, MAX_RETRY_WAIT_TIME_MS)
            : randomInt(MIN_RETRY_WAIT_TIME_MS, MAX_RANDOM_RETRY_WAIT_TIME_MS + 1);
        return this.requestWaitTime;
    }

    getLastRequestWaitTime(): number {
        return this.requestWaitTime;
    }

    /** Resolves when the next try may go out; rejects when the command has had its tries. */
    sleep(error: {name?: string; message?: string; status?: string}, command: string): Promise<void> {
        this.requestRetryCount += 1;
        const limit = command === WRITE_COMMANDS.OPEN_APP ? CONST.NETWORK.MAX_OPEN_APP_REQUEST_RETRIES : CONST.NETWORK.MAX_REQUEST_RETRIES;
        if (this.requestRetryCount > limit) {
            return Promise.reject(new Error(`No more retries for ${command}`));
        }
        const wait = this.getRequestWaitTime();
        Log.info(
            `[RequestThrottle - ${this.name}] Retrying request after error: '${error.name}', '${error.message}', '${error.status}'. ` +
                `Command: ${command}. Retry count:  ${this.requestRetryCount}. Wait time: ${wait}`,
        );
        return new Promise((resolve) => {
            this.endWait = resolve;
            this.timeoutID = setTimeout(() => {
                this.timeoutID = undefined;
                resolve();
            }, wait);
        });
    }
}
