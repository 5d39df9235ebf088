/*
 * Finds the computer's position through the browser, with the desktop's permission check in front
 * of it where there is a bridge. A refusal there ends the request before the browser is asked.
 * Failures from either side, and a browser without geolocation, reach `onError` in the same shape.
 */
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import {getDesktopBridge} from '../desktop/desktopBridge';

/** Why the position is not known; the first three are the browser's own. */
export const GeolocationErrorCode = {
    PERMISSION_DENIED: 1,
    POSITION_UNAVAILABLE: 2,
    TIMEOUT: 3,
    NOT_SUPPORTED: -1,
} as const;

/**
 * Carries the table of codes along with its own `code`, so a caller can compare `error.code` with
 * `error.PERMISSION_DENIED`, as with the browser's error.
 */
export type GeolocationError = typeof GeolocationErrorCode & {
    code: (typeof GeolocationErrorCode)[keyof typeof GeolocationErrorCode];
    message: string;
};

function createError(code: GeolocationError['code'], message: string): GeolocationError {
    return {...GeolocationErrorCode, code, message};
}

type PositionRequest = [
    onSuccess: (position: GeolocationPosition) => void,
    onError: (error: GeolocationError) => void,
    options?: PositionOptions,
];

function requestPosition(...[onSuccess, onError, options]: PositionRequest) {
    if (!('geolocation' in navigator)) {
        onError(createError(GeolocationErrorCode.NOT_SUPPORTED, 'Geolocation is not supported by this environment.'));
        return;
    }
    const handleError = ({code, message}: GeolocationPositionError) => {
        // A code outside the table is reported as POSITION_UNAVAILABLE, so callers meet only the
        // four listed values.
        const known = Object.values(GeolocationErrorCode).find((value) => value === code);
        onError(createError(known ?? GeolocationErrorCode.POSITION_UNAVAILABLE, message));
    };
    // Catches what the call itself throws; ordinary failures arrive later through `handleError`.
    try {
        navigator.geolocation.getCurrentPosition(onSuccess, handleError, options);
    } catch (error) {
        const message = error instanceof Error ? error.message : 'Geolocation call failed';
        onError(createError(GeolocationErrorCode.POSITION_UNAVAILABLE, message));
    }
}

/** Asks once where the computer is, and calls exactly one of the callbacks. In the desktop app the system's own permission comes first. */
export async function getCurrentPosition(...request: PositionRequest): Promise<void> {
    const [, onError] = request;
    const bridge = getDesktopBridge();
    if (bridge) {
        // A failed call becomes undefined and is then refused like an unknown answer, so this
        // promise does not reject because of it.
        const permission = await bridge.invoke(DESKTOP_EVENTS.CHECK_LOCATION_PERMISSION).catch(() => undefined);
        if (permission !== 'granted' && permission !== 'prompt') {
            const message =
                permission === 'denied'
                    ? 'Location access denied. Enable location permissions in system settings.'
                    : 'Unable to verify location permissions. Enable location access and try again.';
            onError(createError(GeolocationErrorCode.PERMISSION_DENIED, message));
            return;
        }
    }
    requestPosition(...request);
}
