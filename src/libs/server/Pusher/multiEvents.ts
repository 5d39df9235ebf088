import type {MULTI_EVENT_TYPE} from '@src/constants/wire';
import Log from '@src/libs/diagnostics/Log';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

export type MultiEventType = (typeof MULTI_EVENT_TYPE)[keyof typeof MULTI_EVENT_TYPE];
type Handler = (data: LodexUpdate[]) => Promise<void>;

const handlers = new Map<string, Handler>();

/** Registers what handles one kind of entry in a pushed update record. A new handler replaces the one before. */
export function subscribeToMultiEvent(eventType: MultiEventType, handler: Handler) {
    handlers.set(eventType, handler);
}

/** Resolves when the entry has taken effect. */
export async function triggerMultiEventHandler(eventType: string, data: LodexUpdate[]): Promise<void> {
    const handler = handlers.get(eventType);
    if (!handler) {
        Log.warn('[PusherUtils] Received unexpected multi-event', {eventType});
        return;
    }
    await handler(data);
}
