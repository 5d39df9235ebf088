import type {LodexUpdate} from './LodexUpdate';

export interface LodexUpdateEvent {
    /** Names the handler of a pushed update; empty in push notifications. */
    eventType: string;
    data: LodexUpdate[];
}

/** A numbered batch of changes that the server made to the account. */
export interface LodexUpdatesFromServer {
    /** A command's reply, the realtime channel, or a push notification. */
    type: 'https' | 'pusher' | 'airship';
    lastUpdateID: number | string;
    /** The update that this batch follows; when the client has not reached it, updates are missing. */
    previousUpdateID?: number | string;
    updates?: LodexUpdateEvent[];
    /** The batch holds nothing to apply and asks the client to fetch what is pending. */
    shouldFetchPendingUpdates?: boolean;
    /** The reply that an "https" batch came with, and its request. */
    response?: {lodexData?: LodexUpdate[]};
}
