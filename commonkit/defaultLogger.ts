/*
 * Builds one shared logger that sends its packets through the API and writes its texts to the
 * console, steered by switches on the page's window.
 */
import {API} from './API';
import {Logger} from './Logger';
import {createNetwork} from './Network';

function pageSwitch(name: string): boolean {
    // Without a window, every switch counts as off.
    return typeof window !== 'undefined' && Reflect.get(window, name) === true;
}

/** The logger of the modules in this folder; the client has its own. */
export const defaultLogger = new Logger({
    isDebug: pageSwitch('DEBUG'),
    serverLoggingCallback: async (_logger, packet) => {
        const api = new API(createNetwork('/api/'));
        let requestID: unknown;
        const deferred = api.logToServer(packet).done((reply) => {
            requestID = typeof reply === 'object' && reply ? Reflect.get(reply, 'requestID') : undefined;
        });
        // The wait comes before the return because the callback above fills in requestID.
        await deferred.settled;
        return {requestID};
    },
    clientLoggingCallback: (text) => {
        if (!pageSwitch('PRINTABLE_REPORT')) {
            // eslint-disable-next-line no-console
            console.log(text);
        }
    },
});
