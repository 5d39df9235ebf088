import type {DeviceInfo} from '@commonkit/Device';
import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import {APP_VERSION} from '@src/constants/APP_VERSION';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDesktopBridge} from '@src/libs/platform/desktop/desktopBridge';
import Log from '@src/libs/diagnostics/Log';

/** Goes on serving this window when changing accounts has taken the ID out of the store. */
let knownID: string | undefined;

/** What tells this computer from others; null until the desktop has been asked for it. */
async function getDeviceID(): Promise<string | null> {
    knownID ||= (await Lodex.get(LODEXKEYS.DEVICE_ID)) ?? undefined;
    return knownID ?? null;
}

/** The computer's own identifier; a browser has none and gets one that stays with its profile. */
async function requestDeviceID(): Promise<string> {
    const bridge = getDesktopBridge();
    const deviceID = bridge ? await bridge.invoke(DESKTOP_EVENTS.REQUEST_DEVICE_ID) : Str.guid();
    if (typeof deviceID !== 'string' || !deviceID) {
        throw new Error('The desktop gave no device ID');
    }
    return deviceID;
}

/** Makes sure that an ID is stored. Called once at the start. */
export async function setDeviceID(): Promise<void> {
    const storedID = await getDeviceID();
    if (storedID) {
        Log.info('Found existing deviceID', false, {deviceID: storedID});
        return;
    }
    try {
        const deviceID = await requestDeviceID();
        Log.info('Got new deviceID', false, {deviceID});
        await Lodex.set(LODEXKEYS.DEVICE_ID, deviceID);
    } catch (error) {
        Log.info('No deviceID could be had', false, {error: error instanceof Error ? error.message : String(error)});
    }
}

/** Describes this device to the service, as JSON. Whoever signs in after a new build, when the code for that is gone, does so without its system. */
export async function getDeviceInfoWithID(): Promise<string> {
    const [deviceID, device] = await Promise.all([getDeviceID(), import('@commonkit/Device').catch(() => undefined)]);
    const {os, osVersion, deviceVersion}: Partial<DeviceInfo> = device?.getOSAndName() ?? {};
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
