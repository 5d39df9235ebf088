import Bowser from 'bowser';

export type DeviceInfo = {os: string; osVersion: string; deviceName: string; deviceVersion: string};

/** The operating system and the browser, from the user agent. */
export function getOSAndName(userAgent: string = globalThis.navigator?.userAgent ?? ''): DeviceInfo {
    if (!userAgent) {
        return {os: '', osVersion: '', deviceName: '', deviceVersion: ''};
    }
    const {browser, os, platform} = Bowser.parse(userAgent);
    // Taken from the text itself: the parser goes by the browser's version here.
    const osVersion = /\bOS (\d+(?:_\d+)*) like Mac/.exec(userAgent)?.[1]?.replaceAll('_', '.') ?? os.version ?? '';
    const [major = 0, minor = 0] = osVersion.split('.').map(Number);
    const deviceVersion = browser.version ?? '';
    const isMobileSafari = browser.name === 'Safari' && platform.type !== 'desktop';
    // Safari 26 goes on naming the system's last version before the jump from 18 to 26.
    const isSystem26 =
        isMobileSafari && deviceVersion.split('.')[0] === '26' && os.name === 'iOS' && (major > 18 || (major === 18 && minor >= 6));
    return {
        os: os.name ?? '',
        osVersion: isSystem26 ? '26' : osVersion,
        deviceName: isMobileSafari ? 'Mobile Safari' : (browser.name ?? ''),
        deviceVersion,
    };
}
