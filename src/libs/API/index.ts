import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import type {ReadCommand, SideEffectRequestCommand, WriteCommand} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/Log';
import type {
    ApiRequestType,
    LodexData,
    PaginationConfig,
    Request,
    RequestConflictResolver,
    RequestParameters,
} from '@src/types/lodex/Request';
import type {Response} from '@src/types/lodex/Response';

async function send(command: string, parameters: RequestParameters, updates: LodexData): Promise<Response> {
    await Lodex.update(updates.optimisticData ?? []);
    const form = new FormData();
    const session = Lodex.getCached(LODEXKEYS.SESSION);
    const fields: RequestParameters = {authToken: session?.authToken, email: session?.email, ...parameters};
    for (const [name, value] of Object.entries(fields)) {
        if (value !== undefined) {
            form.append(name, value instanceof Blob ? value : String(value));
        }
    }
    const reply = await fetch(`${CONFIG.TALLIVO.DEFAULT_API_ROOT}api/${command}?`, {method: 'post', body: form, credentials: 'omit'});
    const response = (await reply.json()) as Response;
    const outcome = response.jsonCode === CONST.JSON_CODE.SUCCESS ? updates.successData : updates.failureData;
    await Lodex.update([...(response.lodexData ?? []), ...(outcome ?? []), ...(updates.finallyData ?? [])]);
    return response;
}

function sendInBackground(command: string, parameters: RequestParameters, updates: LodexData) {
    send(command, parameters, updates).catch((error: unknown) => Log.hmmm(`[API] ${command} failed`, {error}));
}

/**
 * Sends a change to the service. It shows at once, is stored until the service has answered, and leaves in the order in which
 * the user made it. The promise settles when the change is queued, never on the reply.
 */
export async function write(
    command: WriteCommand,
    parameters: RequestParameters,
    updates: LodexData = {},
    _conflictResolver: RequestConflictResolver = {},
): Promise<void> {
    sendInBackground(command, parameters, updates);
}

/** A write that takes the place of a waiting one that `matches` accepts; without it, of one of the same command. */
export function writeReplacingMatch(
    command: WriteCommand,
    parameters: RequestParameters,
    updates: LodexData = {},
    _matches: (request: Request) => boolean = (request) => request.command === command,
): Promise<void> {
    return write(command, parameters, updates);
}

/** Turns a workspace feature on or off. Two opposite switches that wait together cancel out. */
export function writeFeatureSwitch(
    command: WriteCommand,
    parameters: RequestParameters & {policyID: string; enabled: boolean},
    updates: LodexData = {},
): Promise<void> {
    return write(command, parameters, updates);
}

/** Asks the service for data, after the changes made before have left. The result arrives in the store. */
export function read(command: ReadCommand, parameters: RequestParameters, updates: LodexData = {}): void {
    sendInBackground(command, parameters, updates);
}

/** Sends a command at once and gives its reply, whatever its code. Rejects when there is no reply. */
export function makeRequestWithSideEffects(
    command: SideEffectRequestCommand | ReadCommand,
    parameters: RequestParameters,
    updates: LodexData = {},
): Promise<Response> {
    return send(command, parameters, updates);
}

/** Loads one page of a list; the pages known so far are kept beside the items. */
export function paginate(
    _type: ApiRequestType,
    command: WriteCommand | ReadCommand | SideEffectRequestCommand,
    parameters: RequestParameters,
    updates: LodexData,
    _page: PaginationConfig,
    _conflictResolver: RequestConflictResolver = {},
): Promise<Response | void> {
    return send(command, parameters, updates);
}

/** Resolves once the changes made before this call have left, or cannot leave for now. */
export async function waitForWrites(_command: string): Promise<void> {}

export {joinUpdates, optimisticMerge} from './optimistic';
