/** Why the position is not known; the first three are the browser's own. */
export const GeolocationErrorCode = {
    PERMISSION_DENIED: 1,
    POSITION_UNAVAILABLE: 2,
    TIMEOUT: 3,
    NOT_SUPPORTED: -1,
} as const;

export type GeolocationError = typeof GeolocationErrorCode & {
    code: (typeof GeolocationErrorCode)[keyof typeof GeolocationErrorCode];
    message: string;
};

function createError(code: GeolocationError['code'], message: string): GeolocationError {
    return {...GeolocationErrorCode, code, message};
}

/** Asks once where the computer is, and calls exactly one of the callbacks. */
export function getCurrentPosition(
    onSuccess: (position: GeolocationPosition) => void,
    onError: (error: GeolocationError) => void,
    options?: PositionOptions,
) {
    if (!('geolocation' in navigator)) {
        onError(createError(GeolocationErrorCode.NOT_SUPPORTED, 'Geolocation is not supported by this environment.'));
        return;
    }
    const handleError = ({code, message}: GeolocationPositionError) => {
        const known = Object.values(GeolocationErrorCode).find((value) => value === code);
        onError(createError(known ?? GeolocationErrorCode.POSITION_UNAVAILABLE, message));
    };
    navigator.geolocation.getCurrentPosition(onSuccess, handleError, options);
}
