import {delay} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {FontUtils} from '@src/styles';

const FADE_TIME = 250;
/** The browser itself leaves text blank for no longer where its font doesn't come. */
const LONGEST_WAIT = 3000;

const {TLV_NEUE, TLV_NEUE_BOLD, TLV_NEW_KANSAS_MEDIUM} = FontUtils.fontFamily.single;

/** Fetches what the first page is written in. The emoji are a file that takes longer than all else of a start, so nobody waits for them. */
const loadFonts = () =>
    Promise.allSettled(
        [TLV_NEUE, TLV_NEUE_BOLD, TLV_NEW_KANSAS_MEDIUM].map(({fontFamily, fontWeight}) =>
            document.fonts.load(`${fontWeight} 1em "${fontFamily}"`),
        ),
    );

/** Takes away what the start page shows until the client has drawn something. Settles once it is gone. */
async function hide(): Promise<void> {
    Log.info('[BootSplash] hiding splash screen', false);
    await Promise.race([loadFonts(), delay(LONGEST_WAIT)]);
    const splash = document.getElementById('splash');
    if (splash) {
        splash.style.opacity = '0';
    }
    requestIdleCallback(() => Timing.end(CONST.TIMING.SPLASH_SCREEN));
    await new Promise((resolve) => setTimeout(resolve, FADE_TIME));
    splash?.remove();
}

export const BootSplash = {hide, loadFonts};
