/*
 * Asks for the position on demand and hands it on as a place, while the component sees whether a
 * request runs and how the last one failed. Each request takes a number from a counter in a ref,
 * and its answer counts only while that number is still the current one.
 */
import {useEffect, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {setUserLocation} from '@src/libs/actions/people/UserLocationActions';
import {getCurrentPosition} from '@src/libs/platform/device/getCurrentPosition';
import type {GeolocationError} from '@src/libs/platform/device/getCurrentPosition';
import Log from '@src/libs/diagnostics/Log';
import type {Place} from './types';

/**
 * Asks for a fresh position instead of a remembered one, and waits 30 seconds at most.
 */
const REQUEST = {maximumAge: 0, timeout: 30_000};

/** Asks for the computer's position. An answer that comes after the user has turned to something else counts for nothing. */
export function useCurrentLocation(onLocated: (place: Place) => void) {
    const [isLocating, setIsLocating] = useState(false);
    const [errorCode, setErrorCode] = useState<GeolocationError['code']>();
    const wantedRequest = useRef(0);
    useEffect(
        () => () => {
            // Requests take numbers from 0 upwards, so none matches -1 and a late answer sets no
            // state.
            wantedRequest.current = -1;
        },
        [],
    );

    const locate = () => {
        if (isLocating) {
            return;
        }
        wantedRequest.current += 1;
        const request = wantedRequest.current;
        setIsLocating(true);
        const settle = (code: GeolocationError['code'] | undefined, finish?: () => void) => {
            if (request === wantedRequest.current) {
                setIsLocating(false);
                setErrorCode(code);
                finish?.();
            }
        };
        void getCurrentPosition(
            ({coords: {longitude, latitude}}) =>
                settle(undefined, () => {
                    // Storing is not awaited: if it fails, that is logged and the place still
                    // reaches the caller.
                    setUserLocation({longitude, latitude}).catch((error: unknown) =>
                        Log.warn('[Location] The position was not stored', {error: String(error)}),
                    );
                    onLocated({lat: latitude, lng: longitude, address: CONST.YOUR_LOCATION_TEXT, name: CONST.YOUR_LOCATION_TEXT});
                }),
            ({code}) => settle(code),
            REQUEST,
        );
    };
    const giveUp = () => {
        // The running query is not cancelled; the new number makes its answer void.
        wantedRequest.current += 1;
        setIsLocating(false);
        setErrorCode(undefined);
    };
    return {isLocating, errorCode, clearError: () => setErrorCode(undefined), locate, giveUp};
}
