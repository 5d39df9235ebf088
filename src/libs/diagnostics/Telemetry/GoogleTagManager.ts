import Log from '@src/libs/diagnostics/Log';

/** Events for the page's tag manager. Pages without one have no data layer, and nothing happens. */
export const GoogleTagManager = {
    publishEvent(event: string, userID: number): void {
        const dataLayer: unknown = Reflect.get(globalThis, 'dataLayer');
        if (!Array.isArray(dataLayer)) {
            return;
        }
        const entry = {event, user_id: userID};
        dataLayer.push({...entry});
        Log.info('[GTM] event published', false, entry);
    },
};
