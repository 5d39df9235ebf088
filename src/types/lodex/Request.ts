import type {LodexUpdate} from './LodexUpdate';
import type {Response} from './Response';

export type ApiRequestType = 'read' | 'write' | 'makeRequestWithSideEffects';

/** Lists and records are given as JSON text. */
export type RequestParameter = string | number | boolean | null | undefined | Blob;
export type RequestParameters = Record<string, RequestParameter>;

/** The store changes that travel with one command. */
export interface LodexData {
    /** Applied at once, before the command is sent. */
    optimisticData?: LodexUpdate[];
    successData?: LodexUpdate[];
    failureData?: LodexUpdate[];
    /** Applied after the reply, whatever its outcome. */
    finallyData?: LodexUpdate[];
    /** Kept when the write succeeds, and applied once no more writes are waiting. */
    queueFlushedData?: LodexUpdate[];
    /** Whether a part of the change says nothing without the rest. Then a refusal undoes all of it, also in records that were never made. */
    isUndoneWhole?: boolean;
}

/** A command's own parameters with what the client adds to them. */
export type RequestData = RequestParameters & {
    apiRequestType?: ApiRequestType;
    /** The socket of the window that made a write, so that the server does not push the change back to it. */
    pusherSocketID?: string;
    shouldRetry?: boolean;
    canCancel?: boolean;
    /** Sent even while the client signs in again or the stored queue runs. */
    forceNetworkRequest?: boolean;
    /** False leaves the sending to the queue's next tick. */
    shouldProcessImmediately?: boolean;
    appversion?: string;
};

/** What becomes of a new write when similar ones are already waiting. */
export type ConflictAction =
    | {type: 'push'}
    | {type: 'noAction'}
    | {
          type: 'replace';
          /** Position of the waiting write that makes room. */
          index: number;
          /** Takes the place instead of the new write. */
          request?: Request;
      }
    | {
          type: 'delete';
          indices: number[];
          pushNewRequest: boolean;
          nextAction?: ConflictAction;
      };

export interface ConflictActionData {
    conflictAction: ConflictAction;
}

export interface RequestConflictResolver {
    checkAndFixConflictingRequest?: (persistedRequests: Request[]) => ConflictActionData;
}

export interface PaginationConfig {
    /** The report whose entries are read page by page. */
    resourceID: string;
    /** The entry at which the page begins. */
    cursorID?: string | null;
}

/** One command, in the form in which it waits, is stored and is sent. */
export interface Request extends Omit<LodexData, 'optimisticData'>, RequestConflictResolver, Partial<PaginationConfig> {
    command: string;
    data?: RequestData;
    /** The HTTP method; commands carry none and are posted. */
    type?: string;
    shouldUseSecure?: boolean;
    initiatedOffline?: boolean;
    /** Counts the requests of this window. */
    requestID?: number;
    /** Who made a write. It never leaves in the name of somebody else. */
    accountID?: number;
    /** The same for a write, with whoever acts in that account. It is kept for them when they leave before it does. */
    author?: string;
    /** What a write changes, as it shows while the write waits. */
    shown?: LodexUpdate[];
    /** The values that its author saw there, when texts go back into a form should it be refused. */
    seen?: LodexUpdate[];
    /** Tells a write from all others, in every window and after a restart. */
    writeID?: string;
    /** The waiting writes that this one has taken in. */
    absorbedIDs?: string[];
    /** The first of the waiting writes that have given up their place to one another, and at last to this one. */
    placeID?: string;
    isPaginated?: boolean;
    /** Never set: every write stays stored while it is being sent. Others know the name, and reports of a long wait tell it. */
    persistWhenOngoing?: boolean;
    /** May have reached the service: it has been on its way at least once, and no answer has ended it. */
    isRollback?: boolean;
    /** Settle the promise of whoever posted the request. */
    resolve?: (response: Response | undefined) => void;
    reject?: (error: unknown) => void;
}
