/*
 * Starts the parts of the app that work without a drawn page: texts, store, logging, focus
 * helpers, telemetry and the connection to the service. Slow work such as texts and fonts is begun
 * without waiting for it, so startClient returns before it is done. Callers must not take the
 * store or the texts to be ready at that point.
 */
import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import {FraudProtection} from '@src/libs/diagnostics/Telemetry/FraudProtection';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {IntlStore} from '@src/languages/IntlStore';
import {startSession} from '@src/libs/actions/people/startSession';
import {startAPI} from '@src/libs/server/API/start';
import {startLogging} from '@src/libs/diagnostics/Console/startLogging';
import {startDesktopMessages} from '@src/libs/platform/desktop/desktopMessages';
import {keepDoubleClicks} from '@src/libs/focus/keepDoubleClicks';
import {keepHeldEnter} from '@src/libs/focus/keepHeldEnter';
import {getOfferedLocale} from '@src/libs/formats/Localize';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {BootSplash} from '@src/libs/platform/BootSplash';
import {followTyping} from '@src/libs/platform/newBuild';
import {listenForReconnect} from '@src/libs/server/Network/connection';
import {isOpeningRouteInDesktop, resetIsOpeningRouteInDesktop} from '@src/libs/platform/desktop/openRouteInDesktopApp';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {preloadForUser, wasSignedIn} from '@src/shell/loadForUser';
import {followRefusals} from './followRefusals';
import {keepOwnRecords} from './keepOwnRecords';
import {storeOptions} from './storeOptions';
import {watchRules} from './watchRules';

/** Fetches the texts of the last time while the store opens, which then says whether another language is wanted. */
function loadLastTexts() {
    // Reads the language from localStorage, which answers at once, unlike the store. A failure is
    // logged and does not stop the start.
    IntlStore.load(getOfferedLocale(localStorage.getItem('lastLocale') ?? undefined)).catch((error: unknown) =>
        Log.warn('[setup] The texts did not load ahead', {error}),
    );
}

/** Opens the store and the road to the service. Runs once in each window, before anything is drawn. */
export function startClient() {
    // The rules are watched in neither production nor staging, and breaches go to the console.
    if (!CONFIG.IS_IN_PRODUCTION && !CONFIG.IS_IN_STAGING) {
        watchRules((error) => console.error(error));
    }
    // Decided before the store opens, so that the right code can load in the meantime.
    if (wasSignedIn()) {
        preloadForUser();
    } else {
        IntlStore.startForVisitors();
    }
    // Comes before the store is opened, so that both loads overlap.
    loadLastTexts();
    void BootSplash.loadFonts();
    Lodex.init(storeOptions);
    void keepOwnRecords();
    startLogging();
    followTyping();
    keepDoubleClicks();
    keepHeldEnter();
    Performance.enableMonitoring();
    Timing.start(CONST.TIMING.SPLASH_SCREEN);
    // Not awaited, and its failure is caught here, so the app starts without it.
    FraudProtection.init().catch((error: unknown) => Log.hmmm('[setup] Fraud protection did not start', {error: String(error)}));
    startAPI({
        ...startSession(),
        getTopmostReportID: () => Navigation.getTopmostReportId(),
        isHandingOver: () => {
            // Read before the reset, since the answer holds for one question: after a true, the
            // next call gives false unless another route has been opened in the desktop app.
            const isHandingOver = isOpeningRouteInDesktop();
            resetIsOpeningRouteInDesktop();
            return isHandingOver;
        },
    });
    // Adds its middleware to the pipeline, so it belongs here, where it runs once. A second call
    // would withdraw and broadcast each refusal twice.
    followRefusals();
    listenForReconnect();
    startDesktopMessages();
}
