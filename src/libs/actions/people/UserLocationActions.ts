import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** Keeps where the user is, for maps that have nothing else to show. */
export function setUserLocation({longitude, latitude}: {longitude: number; latitude: number}) {
    return Lodex.set(LODEXKEYS.USER_LOCATION, {longitude, latitude});
}

/** @public */
export function clearUserLocation() {
    return Lodex.set(LODEXKEYS.USER_LOCATION, null);
}

/** The user has just been asked for access to the position. */
export function noteLocationPrompt() {
    void Lodex.set(LODEXKEYS.NVP_LAST_LOCATION_PERMISSION_PROMPT, new Date().toISOString());
}
