import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

const {ANDROID, IOS, LINUX, MAC_OS, WINDOWS} = CONST.OS;

/** The system that the client runs on, or null when the browser does not say. */
export function getOperatingSystem(): ValueOf<typeof CONST.OS> | null {
    const {platform, userAgent} = navigator;
    if (/^Mac(intosh|Intel|PPC|68K)$/.test(platform)) {
        return MAC_OS;
    }
    if (/^(iPhone|iPad|iPod)$/.test(platform)) {
        return IOS;
    }
    if (/^Win(32|64|dows|CE)$/.test(platform)) {
        return WINDOWS;
    }
    if (userAgent.includes('Android')) {
        return ANDROID;
    }
    return platform.includes('Linux') ? LINUX : null;
}
