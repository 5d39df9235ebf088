import {redact} from '@commonkit/redact';
import Lodex from '@lodex';
import CONFIG from '@src/constants/CONFIG';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log, {registerLogPrinter} from '@src/libs/diagnostics/Log';
import {SafeString} from '@src/libs/diagnostics/SafeString';
import {shouldAttachLog} from './debugConsole';
import {addLog, flushAllLogsOnAppLaunch} from './storedLog';

let isStarted = false;
let shouldStoreLogs = false;

function toText(value: unknown): string {
    if (typeof value !== 'object') {
        return SafeString(value);
    }
    try {
        return JSON.stringify(redact(value), null, 2);
    } catch {
        return 'Unserializable Object';
    }
}

/** A log that cannot be kept is no reason to disturb anybody. */
function keep(line: Parameters<typeof addLog>[0]) {
    addLog(line).catch((error: unknown) => console.error('[Console] A log line was not stored', error));
}

/** Stores what the page prints, as long as the user wants logs stored. */
function captureConsole() {
    // eslint-disable-next-line no-console
    const print = console.log;
    // eslint-disable-next-line no-console
    console.log = (...values: unknown[]) => {
        if (shouldStoreLogs && CONFIG.ENVIRONMENT !== CONST.ENVIRONMENT.DEV) {
            keep({time: new Date(), level: CONST.DEBUG_CONSOLE.LEVELS.INFO, message: values.map(toText).join(' '), extraData: ''});
        }
        print.apply(console, values);
    };
}

async function printLine(text: string, extraData: unknown) {
    if (!shouldAttachLog(text)) {
        return;
    }
    await flushAllLogsOnAppLaunch();
    // eslint-disable-next-line no-console
    console.debug(text, extraData);
    if (shouldStoreLogs) {
        keep({time: new Date(), level: CONST.DEBUG_CONSOLE.LEVELS.DEBUG, message: text, extraData});
    }
}

/** Prints and stores the client's log lines, and takes in what the store reports. Call it once, when the store is open. */
export function startLogging(): void {
    if (isStarted) {
        return;
    }
    isStarted = true;
    Lodex.connectWithoutView({
        key: LODEXKEYS.SHOULD_STORE_LOGS,
        callback: (value) => {
            shouldStoreLogs = value === true;
        },
    });
    captureConsole();
    registerLogPrinter((text, extraData) => {
        printLine(text, extraData).catch((error: unknown) => console.error('[Console] A log line was not printed', error));
    });
    Lodex.registerLogger(({message, level, parameters}) => {
        if (level === 'info') {
            Log.info(message, false, parameters);
        } else {
            Log[level](message, parameters);
        }
    });
}
