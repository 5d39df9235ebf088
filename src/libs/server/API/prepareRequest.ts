/*
 * Builds the request object for a command and puts its optimistic change into the store on the
 * way. A write is split by key: updates that belong to this window are applied here, while the
 * shared ones go through prepareLists and travel with the request. Any other type has its whole
 * change applied here and leaves without a write ID.
 */
import {partition} from 'es-toolkit';
import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {getClientParts} from '@src/libs/server/clientParts';
import {applyUpdates} from '@src/libs/server/Network/applyUpdates';
import {getAuthor, getCurrentAccountID, isOffline} from '@src/libs/server/Network/NetworkStore';
import {prepareLists} from '@src/libs/server/Network/waitingWrites/prepareLists';
import {getAll} from '@src/libs/server/Network/PersistedRequests';
import {getPusherSocketID} from '@src/libs/server/Pusher';
import {repairUpdates} from '@src/libs/store/repairRecord';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {ApiRequestType, LodexData, Request, RequestConflictResolver, RequestData} from '@src/types/lodex/Request';
import {WRITE_COMMANDS} from '@src/constants/commands';

const {WRITE} = CONST.API_REQUEST_TYPE;

/**
 * Counts up before each use, so the first request gets 1. The count lives in this module's memory
 * and starts again with it.
 */
let requestCount = 0;

/** The realtime connection of this window, so that the service does not push its own change back to it. */
function readSocketID(command: string): string | undefined {
    const pusherSocketID = getPusherSocketID();
    if (pusherSocketID === 'null') {
        Log.alert("Pusher socket ID is 'null'. This should not happen.", {command, pusherSocketID});
        return undefined;
    }
    return pusherSocketID;
}

/** Builds a request, and shows its change at once. */
export function prepareRequest(
    command: string,
    type: ApiRequestType,
    parameters: object,
    {optimisticData, ...updates}: LodexData = {},
    conflictResolver: RequestConflictResolver = {},
): Request {
    Log.info('[API] Preparing request', false, {command, type});
    // The resolver is asked before anything is shown. Only 'noAction' holds the optimistic change
    // back; without a resolver the conflict is undefined and the change goes ahead.
    const conflict = conflictResolver.checkAndFixConflictingRequest?.(getAll());
    let changes: readonly LodexUpdate[] = [];
    if (optimisticData?.length && conflict?.conflictAction.type !== 'noAction') {
        Log.info('[API] Applying optimistic data', false, {command, type});
        changes = command === WRITE_COMMANDS.OPEN_REPORT ? optimisticData : getClientParts().addReportNames(optimisticData);
    }
    requestCount += 1;
    const request: Request = {
        command,
        accountID: getCurrentAccountID(),
        data: {...(parameters as RequestData), apiRequestType: type},
        initiatedOffline: isOffline(),
        requestID: requestCount,
        ...updates,
        ...conflictResolver,
    };
    if (type !== WRITE) {
        void applyUpdates([changes]);
        return request;
    }
    const writeID = Str.guid();
    // Repair comes before the split, so both halves hold repaired updates.
    const [own, shared] = partition(repairUpdates(changes), ({key}) => Lodex.isOfThisWindow(key));
    void applyUpdates([own]);
    // Spread order matters: the prepared lists replace the plain ones in the request, and a
    // caller's own idempotencyKey would win over the write ID, but not over the fields below it.
    return {
        ...request,
        ...prepareLists({...updates, optimisticData: shared}),
        writeID,
        author: getAuthor(),
        data: {
            // The service answers a write that comes twice, because its first answer was lost, with that same answer.
            idempotencyKey: writeID,
            ...request.data,
            pusherSocketID: readSocketID(command),
            shouldRetry: true,
            canCancel: true,
        },
    };
}
