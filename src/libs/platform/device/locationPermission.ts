import CONST from '@src/constants/CONST';
import {GeolocationErrorCode, getCurrentPosition} from './getCurrentPosition';

export type LocationPermission = 'granted' | 'blocked' | 'denied' | 'unavailable';

const {NOT_SUPPORTED, PERMISSION_DENIED, POSITION_UNAVAILABLE, TIMEOUT} = GeolocationErrorCode;
const BLOCKS = new Set<number>([PERMISSION_DENIED, POSITION_UNAVAILABLE, TIMEOUT]);

/** Whether the position can be had. The only way to learn that everywhere is to ask for it. */
export function getLocationPermission(): Promise<LocationPermission> {
    return new Promise((resolve) => {
        void getCurrentPosition(
            () => resolve('granted'),
            ({code}) => resolve(code === NOT_SUPPORTED ? 'unavailable' : BLOCKS.has(code) ? 'blocked' : 'denied'),
            {enableHighAccuracy: true, timeout: CONST.GPS.TIMEOUT},
        );
    });
}

/** The same once the user has agreed: whatever fails then can only be changed in the system's settings. */
export async function requestLocationPermission(): Promise<LocationPermission> {
    const permission = await getLocationPermission();
    return permission === 'denied' ? 'blocked' : permission;
}
