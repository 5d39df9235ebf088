import {APP_VERSION} from '@src/constants/APP_VERSION';
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import type {Request, RequestData, RequestParameters} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {isAuthenticating, isOffline} from './NetworkStore';
import {processWithMiddleware} from './pipeline';
import {isRunning} from './SequentialQueue';

/** Requests that need not survive a restart. They wait while the client signs in again or its writes are on their way. */
let requests: readonly Request[] = [];

export function getAll(): readonly Request[] {
    return requests;
}

function push(request: Request) {
    requests = [...requests, request];
}

/** @public */
export function replay(request: Request) {
    push(request);
    process();
}

/** Drops the requests that may be cancelled. Whoever waits for one learns of it as of any cancelled request. */
export function clear() {
    const dropped = requests.filter(({data}) => data?.canCancel);
    requests = requests.filter(({data}) => !data?.canCancel);
    for (const {command, reject} of dropped) {
        reject?.(new DOMException(`${command} was cancelled`, CONST.ERROR.REQUEST_CANCELLED));
    }
}

function send(request: Request) {
    // Whoever posted the request learns of a failure through the promise; the pipeline has logged it.
    processWithMiddleware(request).then(request.resolve, request.reject ?? (() => {}));
}

/** Sends what may go now. */
export function process() {
    if (isOffline() || requests.length === 0) {
        return;
    }
    const isBlocked = isAuthenticating() || isRunning();
    const queued = requests;
    requests = queued.filter(({data}) => isBlocked && !data?.forceNetworkRequest && data?.shouldRetry);
    for (const request of queued) {
        if (!isBlocked || request.data?.forceNetworkRequest) {
            send(request);
        } else if (!request.data?.shouldRetry) {
            Log.client('Skipping request that should not be re-tried: ', {command: request.command});
            request.reject?.(new Error(`${request.command} could not be sent now`));
        }
    }
}

/** Sends a command outside the stored queue. The promise settles with its reply. */
export function post(
    command: string,
    data: RequestParameters = {},
    type: string = CONST.NETWORK.METHOD.POST,
    shouldUseSecure = false,
): Promise<Response | undefined> {
    return new Promise((resolve, reject) => {
        const requestData: RequestData = {
            ...(data as RequestData),
            shouldRetry: data.shouldRetry !== false,
            canCancel: data.canCancel !== false,
            appversion: APP_VERSION,
        };
        push({command, data: requestData, type, shouldUseSecure, resolve, reject});
        if (requestData.shouldProcessImmediately !== false) {
            process();
        }
    });
}
