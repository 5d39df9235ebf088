/*
 * Turns a command and its parameters into one request and wraps the promised reply in an
 * APIDeferred, to which callers attach their callbacks. Named commands check their parameters
 * where needed and then go through request, which adds the command's name, lets the options
 * enhance the whole, picks the way of sending and attaches the default handlers. A request can
 * first compare the running build with the one the service names, which updates the public flag.
 */
import {APIDeferred} from './APIDeferred';
import type {Network, Parameters, Reply} from './Network';

type Options = {enhanceParameters?: (parameters: Parameters) => Parameters};
type RequestOptions = {returnedProperty?: string; isKeepalive?: boolean; shouldCheckRevision?: boolean};

/** Builds the parameters of commands and sends them through one network. */
export class API {
    /** Whether the service has a newer build of the page than the one that runs. */
    isNewerRevisionAvailable = false;

    /**
     * Handlers by reply code, in the order of registration. A request reads them as it is made, so
     * one registered later does not reach requests already under way.
     */
    private readonly defaultHandlers = new Map<number, Array<(jsonCode: number, reply: Reply) => void>>();

    constructor(
        private readonly network: Network,
        private readonly options: Options = {},
    ) {}

    /** Every later request gets this handler for the code. */
    registerDefaultHandler(jsonCode: number, handler: (jsonCode: number, reply: Reply) => void): void {
        this.defaultHandlers.set(jsonCode, [...(this.defaultHandlers.get(jsonCode) ?? []), handler]);
    }

    /** Sends a packet of log lines. */
    logToServer(packet: Parameters): APIDeferred {
        return this.request('Log', packet);
    }

    /** The actions of a report after the offset, or all of them. */
    getReportHistory(reportID: string, offset?: number): APIDeferred {
        // Throws before anything is sent. The offset is left out rather than sent as undefined; an
        // offset of 0 is still sent.
        this.requireParameters(['reportID'], {reportID}, 'Report_GetHistory');
        return this.request('Report_GetHistory', offset === undefined ? {reportID} : {reportID, offset}, {returnedProperty: 'history'});
    }

    request(
        command: string,
        parameters: Parameters,
        {returnedProperty, isKeepalive, shouldCheckRevision}: RequestOptions = {},
    ): APIDeferred {
        // The command is spread in last, so a parameter of the same name cannot replace it. The
        // enhancer sees it too, and what it returns is sent as it stands.
        const plain = {...parameters, command};
        const enhanced = this.options.enhanceParameters?.(plain) ?? plain;
        const send = () => (isKeepalive ? this.network.keepalive(enhanced) : this.network.post(enhanced));
        // With the check, sending waits until the revision has been read; without it, sending
        // starts at once. A failed check does not hold the request back, because checkRevision
        // catches its own errors.
        const deferred = new APIDeferred(shouldCheckRevision ? this.checkRevision().then(send) : send(), returnedProperty);
        // Attached before the caller receives the deferred, these run ahead of the caller's own
        // handlers for the same code. An error code with a default handler also no longer counts
        // as unhandled.
        for (const [code, handlers] of this.defaultHandlers) {
            for (const handler of handlers) {
                if (code === 200) {
                    // handle ignores 200, so successes go through done. That passes on only the
                    // returned property when one was asked for, here the history for instance,
                    // hence the wrapping that gives the handler a code and a reply again.
                    deferred.done((reply) => handler(code, {jsonCode: code, reply}));
                } else {
                    deferred.handle([code], handler);
                }
            }
        }
        return deferred;
    }

    requireParameters(names: readonly string[], parameters: Parameters, command: string): void {
        // Undefined and null count as missing; 0, false and an empty string pass. The error names
        // the first one missing, in the order of names.
        const missing = names.find((name) => parameters[name] === undefined || parameters[name] === null);
        if (missing !== undefined) {
            const supplied = Object.keys(parameters).join(', ') || 'none';
            throw new Error(`Parameter ${missing} is required for "${command}". Supplied parameters: ${supplied}`);
        }
    }

    private async checkRevision(): Promise<void> {
        try {
            // Trimmed, since a line break at the end of the text would make equal revisions
            // differ.
            const revision = (await this.network.get('/revision.txt')).trim();
            this.isNewerRevisionAvailable = revision !== Reflect.get(globalThis, 'CODE_REVISION');
            print(this.isNewerRevisionAvailable ? 'Code revision change detected' : 'Code revision is up to date');
        } catch {
            // The flag keeps its earlier value when the revision cannot be read.
            print('Code revision cannot be read at this time');
        }
    }
}

function print(text: string) {
    // eslint-disable-next-line no-console
    console.debug(text);
}
