/*
 * Wraps a request's pending response to log its start, its outcome and the time between, without
 * changing either outcome: an answer is returned as it came and an error is thrown on. Starts and
 * answers share one formatter, which passes on parameters chosen by name and the keys of returned
 * records. Failures are sorted by error name, message and command into three levels: info for
 * expected ones, `hmmm` for known ones and an alert for the rest.
 */
import CONST from '@src/constants/CONST';
import {PLAIN_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import Log from '@src/libs/diagnostics/Log';
import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {describeRequest} from '../describeRequest';
import type {Middleware} from '../pipeline';

const {ERROR} = CONST;

const CONNECTION_INTERRUPTED = 'Connection interruption likely';
const PAGE_LEFT = 'User likely navigated away from or closed browser';

/** What a known failure most likely means, by its message. */
const FAILURES = new Map<string, string>([
    [ERROR.FAILED_TO_FETCH, 'Failed to fetch'],
    [ERROR.IOS_NETWORK_CONNECTION_LOST, CONNECTION_INTERRUPTED],
    [ERROR.NETWORK_REQUEST_FAILED, CONNECTION_INTERRUPTED],
    [ERROR.IOS_NETWORK_CONNECTION_LOST_RUSSIAN, CONNECTION_INTERRUPTED],
    [ERROR.IOS_NETWORK_CONNECTION_LOST_SWEDISH, CONNECTION_INTERRUPTED],
    [ERROR.IOS_NETWORK_CONNECTION_LOST_SPANISH, CONNECTION_INTERRUPTED],
    [ERROR.FIREFOX_DOCUMENT_LOAD_ABORTED, PAGE_LEFT],
    [ERROR.SAFARI_DOCUMENT_LOAD_ABORTED, PAGE_LEFT],
    [ERROR.IOS_LOAD_FAILED, 'iOS Load Failed error'],
    [ERROR.SAFARI_CANNOT_PARSE_RESPONSE, 'Safari "cannot parse response"'],
    [ERROR.GATEWAY_TIMEOUT, 'Gateway Timeout error'],
    [ERROR.TALLIVO_SERVICE_INTERRUPTED, 'Tallivo service interrupted or timed out'],
    [ERROR.THROTTLED, 'Tallivo API throttled the request'],
]);

/** One line for a request or its answer. The command "Log" is never logged: its lines would never end. */
function logRequestDetails(message: string, request: Request, response?: Response) {
    const {command, shouldUseSecure, data} = request;
    if (command === PLAIN_COMMANDS.LOG) {
        return;
    }
    const parameters = {
        command,
        shouldUseSecure,
        ...(data?.returnValueList !== undefined && {returnValueList: data.returnValueList}),
        ...(data?.nvpNames !== undefined && {nvpNames: data.nvpNames}),
        ...(response && {jsonCode: response.jsonCode, requestID: response.requestID}),
    };
    // Which records came back, not what is in them.
    const extraData =
        command === SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER
            ? ''
            : {request: describeRequest(request), keys: response?.lodexData?.slice(0, 50).map(({key}) => key)};
    // At most the first 50 keys go along. On the line for the start there is no response yet, so
    // `keys` is undefined.
    Log.info(message, false, parameters, false, extraData);
}

function logFailure(request: Request, error: unknown) {
    // `TransportError` brings `status` and `title`; the platform's own errors, as from a failed
    // `fetch`, usually have neither, and both stay undefined.
    const {name, message = '', status, title} = error as {name?: string; message?: string; status?: string; title?: string};
    const details = {message, status, title, request: describeRequest(request)};
    const prefix = '[Network] API request error: ';
    // Cancelling is told by the error's name, not its message, and is checked first so that it
    // never raises an alert.
    if (name === ERROR.REQUEST_CANCELLED) {
        Log.info(`${prefix}Request canceled`, false, details);
        return;
    }
    // `acceptDuplicates` turns this error into a success for writes of the queue, so it is no more
    // than information here.
    if (message === ERROR.DUPLICATE_RECORD) {
        Log.info(`${prefix}${message}`, false, details);
        return;
    }
    // An unlisted message still counts as known for the Pusher command, with the command itself as
    // its meaning. For other commands this gives `false`, and the failure goes on to the alert.
    const meaning = FAILURES.get(message) ?? (request.command === SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER && request.command);
    if (meaning) {
        // A Log request that could not be fetched is reported without its own description, which
        // would otherwise put one log request into the next.
        const isLogItself = request.command === PLAIN_COMMANDS.LOG && message === ERROR.FAILED_TO_FETCH;
        Log.hmmm(`${prefix}${meaning}`, isLogItself ? {message, status, title} : details);
        return;
    }
    Log.alert(`${ERROR.ENSURE_BUG_BOT} unknown API request error caught while processing request`, details, false);
}

/** Logs each request, its answer and its failure. */
export const logRequests: Middleware = async (response, request) => {
    // The response is already a promise when it arrives here, so the time counts from this call
    // until that promise settles.
    const start = Date.now();
    logRequestDetails('[Network] Making API request', request);
    try {
        const answer = await response;
        logRequestDetails(`[Network] Finished API request in ${Date.now() - start}ms`, request, answer);
        return answer;
    } catch (error) {
        logFailure(request, error);
        // Thrown on because callers depend on the rejection; swallowed here, a failure would look
        // like an empty answer.
        throw error;
    }
};
