import type {Request} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';
import {enhanceParameters} from './enhanceParameters';
import {hasReadRequiredDataFromStorage} from './NetworkStore';
import {xhr} from './transport';

/** Watches or shapes the answer on its way to the caller. It gets what the step before made of it. */
export type Middleware = (
    response: Promise<Response | undefined>,
    request: Request,
    isFromSequentialQueue: boolean,
) => Promise<Response | undefined>;

const steps: Middleware[] = [];

export function addMiddleware(step: Middleware) {
    steps.push(step);
}

/** Sends a request as it is, with the token of this moment. */
export async function sendRequest({command, data = {}, type, shouldUseSecure}: Request): Promise<Response> {
    await hasReadRequiredDataFromStorage();
    return xhr(command, enhanceParameters(command, data), type, shouldUseSecure);
}

/** Sends a request and gives the answer that the last step hands on. */
export function processWithMiddleware(request: Request, isFromSequentialQueue = false): Promise<Response | undefined> {
    return steps.reduce<Promise<Response | undefined>>(
        (response, step) => step(response, request, isFromSequentialQueue),
        sendRequest(request),
    );
}
