import {getOSAndName} from '@commonkit/Device';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {APP_VERSION} from '@src/libs/Network/enhanceParameters';
import Log from '@src/libs/Log';

/** Goes on serving this window when changing accounts has taken the ID out of the store. */
let knownID: string | undefined;

/** What tells this computer from others; null until the desktop has been asked for it. */
export async function getDeviceID(): Promise<string | null> {
    knownID ||= (await Lodex.get(LODEXKEYS.DEVICE_ID)) ?? undefined;
    return knownID ?? null;
}

/** Makes sure that an ID is stored. `requestID` asks the desktop for the computer's own. */
export async function setDeviceID(requestID: () => Promise<string>): Promise<void> {
    try {
        const storedID = await getDeviceID();
        if (storedID) {
            Log.info('Found existing deviceID', false, {deviceID: storedID});
            return;
        }
        const deviceID = await requestID();
        Log.info('Got new deviceID', false, {deviceID});
        await Lodex.set(LODEXKEYS.DEVICE_ID, deviceID);
    } catch (error) {
        Log.info('Found existing deviceID', false, {error: error instanceof Error ? error.message : String(error)});
    }
}

/** Describes this device to the service, as JSON. */
export async function getDeviceInfoWithID(): Promise<string> {
    const deviceID = await getDeviceID();
    const {os, osVersion, deviceVersion} = getOSAndName();
    return JSON.stringify({
        appVersion: APP_VERSION,
        timestamp: new Date().toISOString().slice(0, 19),
        os,
        osVersion,
        deviceName: 'Desktop',
        deviceVersion,
        deviceID,
    });
}
