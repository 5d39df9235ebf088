import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';

const FADE_TIME = 250;

/** Takes away what the start page shows until the client has drawn something. Settles once it is gone. */
async function hide(): Promise<void> {
    Log.info('[BootSplash] hiding splash screen', false);
    await document.fonts.ready;
    const splash = document.getElementById('splash');
    if (splash) {
        splash.style.opacity = '0';
    }
    requestIdleCallback(() => Timing.end(CONST.TIMING.SPLASH_SCREEN));
    await new Promise((resolve) => setTimeout(resolve, FADE_TIME));
    splash?.remove();
}

export const BootSplash = {hide};
