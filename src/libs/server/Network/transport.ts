import {sumBy} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {RequestParameters} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {getCommandURL} from './apiRoot';
import {shouldLoseAnswers} from './NetworkStore';
import {setTimeSkew} from './networkState';

const {ERROR, ERROR_TITLE, ERROR_TYPE, HTTP_STATUS, JSON_CODE} = CONST;

const INTERRUPTED_STATUSES: readonly number[] = [
    HTTP_STATUS.INTERNAL_SERVER_ERROR,
    HTTP_STATUS.BAD_GATEWAY,
    HTTP_STATUS.GATEWAY_TIMEOUT,
    HTTP_STATUS.UNKNOWN_ERROR,
];

/** Sent at each start and often enough in between. */
const COMMANDS_THAT_MEASURE_TIME = new Set<string>([WRITE_COMMANDS.OPEN_APP, WRITE_COMMANDS.RECONNECT_APP, WRITE_COMMANDS.ADD_COMMENT]);

/**
 * An answer may take its time. Only a line on which nothing has come for this long counts as dead, such as after the computer has slept; a
 * file on its way there adds what the slowest line needs for it, in bytes a millisecond.
 */
const LONGEST_SILENCE = 120_000;
const SLOWEST_UPLOAD = 10;

/** A request failed because of what the service answered. Failures on the way there keep the platform's own errors. */
export class TransportError extends Error {
    readonly status: string | undefined;
    readonly title: string | undefined;

    constructor(message: string, {status, title}: {status?: string; title?: string} = {}) {
        super(message);
        this.status = status;
        this.title = title;
    }
}

/** Ends a request once the line has been silent for too long. That is no cancelling: the request may go again. */
class SilenceGuard {
    readonly controller = new AbortController();
    private timer: ReturnType<typeof setTimeout> | undefined;
    private hasEnded = false;

    constructor(private readonly command: string) {}

    expectSignWithin(time = LONGEST_SILENCE) {
        clearTimeout(this.timer);
        this.timer = setTimeout(() => {
            this.hasEnded = true;
            this.controller.abort();
        }, time);
    }

    stop() {
        clearTimeout(this.timer);
    }

    /** The platform calls it cancelled, whoever has ended the request. */
    explain(error: unknown): unknown {
        return this.hasEnded ? new DOMException(`${this.command} was not answered any more`, 'TimeoutError') : error;
    }
}

/** The requests on their way that may be cancelled, with their commands. */
const cancellable = new Map<AbortController, string>();

/** Aborts the requests on their way that may be cancelled: those of one command, or all. */
export function cancelPendingRequests(command?: string) {
    for (const [controller, name] of cancellable) {
        if (command === undefined || name === command) {
            controller.abort();
        }
    }
}

function failOnStatus({status, statusText}: globalThis.Response): never {
    if (INTERRUPTED_STATUSES.includes(status)) {
        throw new TransportError(ERROR.TALLIVO_SERVICE_INTERRUPTED, {status: `${status}`, title: 'Issue connecting to Tallivo site'});
    }
    if (status === HTTP_STATUS.TOO_MANY_REQUESTS) {
        throw new TransportError(ERROR.THROTTLED, {status: `${status}`, title: 'API request throttled'});
    }
    throw new TransportError(statusText, {status: `${status}`});
}

function failOnReply({jsonCode, message, title, type}: Response) {
    if (jsonCode === JSON_CODE.BAD_REQUEST && message === ERROR_TITLE.DUPLICATE_RECORD) {
        throw new TransportError(ERROR.DUPLICATE_RECORD, {status: `${jsonCode}`, title: ERROR_TITLE.DUPLICATE_RECORD});
    }
    if (jsonCode === JSON_CODE.TLV_ERROR && title === ERROR_TITLE.SOCKET && type === ERROR_TYPE.SOCKET) {
        throw new TransportError(ERROR.TALLIVO_SERVICE_INTERRUPTED, {status: `${jsonCode}`, title: ERROR_TITLE.SOCKET});
    }
}

/** Tells developers of the service that a command has grown too expensive. */
function warnOfAuthWrites({authWriteCommands = [], phpCommandName}: NonNullable<Response['data']>) {
    if (authWriteCommands.length > 0) {
        globalThis.confirm?.(
            `Too many auth writes\nThe API command ${phpCommandName} is doing too many Auth writes. Count ${authWriteCommands.length}, ` +
                `commands: ${authWriteCommands.join(', ')}. If you modified this command, you MUST refactor it to remove the extra Auth ` +
                'writes. Otherwise, update the allowed write count in Web-Tallivo APIWriteCommands.',
        );
    }
}

function measureTimeSkew(url: string, date: string | null, sentAt: number) {
    const command = /\/api\/([^/?]+)/.exec(url)?.[1] ?? '';
    if (!COMMANDS_THAT_MEASURE_TIME.has(command)) {
        return;
    }
    const [readAt, receivedAt] = [date ? new Date(date).valueOf() : NaN, Date.now()];
    const known = Lodex.getCached(LODEXKEYS.NETWORK)?.timeSkew ?? 0;
    // The header names whole seconds, and nobody knows when in the meantime it was written. What was known and still fits is no worse:
    // taken anew each time, the clock would jump, and news seem to have come before or after one looked at them.
    if (known >= readAt - receivedAt && known < readAt + 1000 - sentAt) {
        return;
    }
    void setTimeSkew(date ? Math.round(readAt - (sentAt + receivedAt) / 2) : 0);
}

async function readJSON(answer: globalThis.Response, onPiece: () => void): Promise<Response> {
    const decoder = new TextDecoder();
    const reader = answer.body?.getReader();
    let text = '';
    for (let piece = await reader?.read(); piece && !piece.done; piece = await reader?.read()) {
        onPiece();
        text += decoder.decode(piece.value, {stream: true});
    }
    return JSON.parse(text + decoder.decode()) as Response;
}

async function sendHttpRequest(url: string, method: string, body: FormData, guard: SilenceGuard): Promise<Response> {
    const sentAt = Date.now();
    const answer = await fetch(url, {method, body, signal: guard.controller.signal, credentials: 'omit'});
    guard.expectSignWithin();
    measureTimeSkew(url, answer.headers.get('Date'), sentAt);
    if (shouldLoseAnswers()) {
        throw new TransportError(ERROR.FAILED_TO_FETCH);
    }
    if (!answer.ok) {
        failOnStatus(answer);
    }
    const response = await readJSON(answer, () => guard.expectSignWithin());
    failOnReply(response);
    warnOfAuthWrites(response.data ?? {});
    if (response.jsonCode === JSON_CODE.UPDATE_REQUIRED) {
        void Lodex.set(LODEXKEYS.UPDATE_REQUIRED, true);
    }
    return response;
}

/** Posts one command as a form. Rejects with a `TransportError`, or with the platform's error when no answer came in time. */
export async function xhr(
    command: string,
    parameters: RequestParameters,
    method: string = CONST.NETWORK.METHOD.POST,
    shouldUseSecure = false,
): Promise<Response> {
    const form = new FormData();
    for (const [name, value] of Object.entries(parameters)) {
        if (value !== undefined) {
            form.append(name, value instanceof Blob ? value : String(value));
        }
    }
    const bytes = sumBy(Object.values(parameters), (value) => (value instanceof Blob ? value.size : 0));
    const guard = new SilenceGuard(command);
    guard.expectSignWithin(LONGEST_SILENCE + bytes / SLOWEST_UPLOAD);
    if (parameters.canCancel === true) {
        cancellable.set(guard.controller, command);
    }
    try {
        return await sendHttpRequest(getCommandURL({shouldUseSecure, command}), method, form, guard);
    } catch (error) {
        throw guard.explain(error);
    } finally {
        guard.stop();
        cancellable.delete(guard.controller);
    }
}
