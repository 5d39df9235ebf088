import {addBecameActiveListener} from '../addBecameActiveListener';

const MINUTE = 60_000;

/** The time zone that the device is in now. */
export const getDeviceTimezone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

/**
 * Calls back each minute, and when the client comes back into sight: nothing else tells that a day has ended or that the device
 * has travelled. Gives the function that ends this.
 */
export function watchDeviceClock(callback: () => void): () => void {
    const timer = window.setInterval(callback, MINUTE);
    const stopListening = addBecameActiveListener(callback);
    return () => {
        window.clearInterval(timer);
        stopListening();
    };
}
