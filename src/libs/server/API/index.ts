import CONST from '@src/constants/CONST';
import {READ_COMMANDS} from '@src/constants/commands';
import Log from '@src/libs/diagnostics/Log';
import {applyUpdates} from '@src/libs/server/Network/applyUpdates';
import {recheckConnection} from '@src/libs/server/Network/connection';
import {describeRequest} from '@src/libs/server/Network/describeRequest';
import {isOfAnother} from '@src/libs/server/Network/NetworkStore';
import {processWithMiddleware} from '@src/libs/server/Network/pipeline';
import {push, waitForWrites as waitForQueuedWrites} from '@src/libs/server/Network/SequentialQueue';
import {TransportError} from '@src/libs/server/Network/transport';
import type {ApiRequestType, LodexData, PaginationConfig, Request, RequestConflictResolver} from '@src/types/lodex/Request';
import type {ParametersOf, SentQuestion, SentRead, SentWrite} from '@src/types/commands';
import type {Response} from '@src/types/lodex/Response';
import {withAttached} from './attachUpdates';
import {resolveDuplicationConflictAction, resolveEnableFeatureConflicts} from './conflicts';
import {prepareRequest} from './prepareRequest';

const {READ, WRITE, MAKE_REQUEST_WITH_SIDE_EFFECTS} = CONST.API_REQUEST_TYPE;

/** They begin a session, and the writes that still wait belong to the one before. */
const READS_THAT_DO_NOT_WAIT = new Set<string>([
    READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN,
    READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN,
]);

/**
 * Sends a change to the service. It shows at once, is stored until the service has answered, and leaves in the order in which
 * the user made it. The promise settles when the change is queued, never on the reply.
 */
export function write<Name extends SentWrite>(
    command: Name,
    parameters: ParametersOf<Name>,
    updates: LodexData = {},
    conflictResolver: RequestConflictResolver = {},
): Promise<void> {
    return push(prepareRequest(command, WRITE, parameters, withAttached(updates), conflictResolver)).then(() => undefined);
}

/** A write that takes the place of a waiting one that `matches` accepts; without it, of one of the same command. */
export function writeReplacingMatch<Name extends SentWrite>(
    command: Name,
    parameters: ParametersOf<Name>,
    updates: LodexData = {},
    matches: (request: Request) => boolean = (request) => request.command === command,
): Promise<void> {
    return write(command, parameters, updates, {
        checkAndFixConflictingRequest: (requests) => resolveDuplicationConflictAction(requests, matches),
    });
}

/** Turns a workspace feature on or off. Two opposite switches that wait together cancel out; then it resolves to false. */
export function writeFeatureSwitch<Name extends SentWrite>(
    command: Name,
    parameters: ParametersOf<Name> & {policyID: string; enabled: boolean},
    updates: LodexData = {},
): Promise<boolean> {
    const checkAndFixConflictingRequest = (requests: readonly Request[]) => resolveEnableFeatureConflicts(command, requests, parameters);
    return push(prepareRequest(command, WRITE, parameters, updates, {checkAndFixConflictingRequest}));
}

/** Resolves once the changes made before this call have been answered, or cannot leave for now. */
export function waitForWrites(_command: string): Promise<void> {
    return waitForQueuedWrites();
}

/** Without an answer the request counts as refused; a cancelled one has a successor that shows its own state. */
async function applyFailure({failureData, finallyData}: Request, error: unknown) {
    if (error instanceof Error && error.name === CONST.ERROR.REQUEST_CANCELLED) {
        return;
    }
    if (!(error instanceof TransportError)) {
        // If nobody answers at all, what has not come is asked for again once the connection is back
        void recheckConnection();
    }
    await applyUpdates([failureData, finallyData], {isBeneath: true});
}

async function sendRead(request: Request, shouldWait: boolean) {
    if (shouldWait) {
        await waitForWrites(request.command);
        if (isOfAnother(request.accountID)) {
            return;
        }
    }
    // The pipeline has logged a failure.
    await processWithMiddleware(request).catch((error: unknown) => applyFailure(request, error));
}

/** Asks the service for data, after the changes made before have left. The result arrives in the store. */
export function read<Name extends SentRead>(command: Name, parameters: ParametersOf<Name>, updates: LodexData = {}): void {
    const request = prepareRequest(command, READ, parameters, updates);
    Log.info('[API] Called API.read', false, describeRequest(request));
    void sendRead(request, !READS_THAT_DO_NOT_WAIT.has(command));
}

async function sendWithSideEffects(request: Request): Promise<Response | undefined> {
    try {
        return await processWithMiddleware(request);
    } catch (error) {
        await applyFailure(request, error);
        throw error;
    }
}

/** Sends a command at once and gives its reply, whatever its code. Rejects when there is no reply. */
export function makeRequestWithSideEffects<Name extends SentQuestion>(
    command: Name,
    parameters: ParametersOf<Name>,
    updates: LodexData = {},
): Promise<Response | undefined> {
    return sendWithSideEffects(prepareRequest(command, MAKE_REQUEST_WITH_SIDE_EFFECTS, parameters, updates));
}

/** Loads one page of a list; the pages known so far are kept beside the items. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export async function paginate<Name extends SentWrite | SentQuestion>(
    type: ApiRequestType,
    command: Name,
    parameters: ParametersOf<Name>,
    updates: LodexData,
    page: PaginationConfig,
    conflictResolver: RequestConflictResolver = {},
): Promise<Response | undefined> {
    const request: Request = {...prepareRequest(command, type, parameters, updates, conflictResolver), ...page, isPaginated: true};
    Log.info('[API] Called API.paginate', false, describeRequest(request));
    if (type === WRITE) {
        await push(request);
        return undefined;
    }
    if (type === MAKE_REQUEST_WITH_SIDE_EFFECTS) {
        return sendWithSideEffects(request);
    }
    await sendRead(request, true);
    return undefined;
}

export {attachUpdates, keepAttached} from './attachUpdates';
export {dismissError} from './dismissError';
export {joinUpdates, optimisticMerge} from './optimistic';
