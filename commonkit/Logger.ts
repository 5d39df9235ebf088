import {redact, redactText} from './redact';

export type LogLine = {
    message: string;
    parameters: unknown;
    /** Such a line never causes a batch by itself; the mark stays behind when it is sent. */
    onlyFlushWithOthers?: boolean;
    timestamp: Date;
};

export type LogPacket = {
    api_setCookie: false;
    /** The JSON text of the batch's lines. */
    logPacket: string;
};

export type LogReply = {requestID?: unknown};

export type LoggerOptions = {
    /** Sends one batch. */
    serverLoggingCallback: (logger: Logger, packet: LogPacket) => Promise<LogReply | null | undefined> | void;
    /** Shows one line on this machine. */
    clientLoggingCallback?: (text: string, extraData: unknown) => void;
    /** Hands every added line to the client callback too. */
    isDebug?: boolean;
    maxLogLinesBeforeFlush?: number;
};

const DEFAULT_LIMIT = 50;

/** Keeps log lines and sends them in batches. Nothing enters it unredacted. Its operations can be passed around as plain functions. */
export class Logger {
    logLines: LogLine[] = [];

    private readonly options: LoggerOptions;

    private readonly limit: number;

    constructor(options: LoggerOptions) {
        this.options = options;
        this.limit = options.maxLogLinesBeforeFlush || DEFAULT_LIMIT;
    }

    info = (message: string, sendNow = false, parameters: unknown = '', onlyFlushWithOthers = false, extraData: unknown = ''): void => {
        this.add(`[info] ${message}`, parameters, sendNow, onlyFlushWithOthers, extraData);
    };

    /** For what must be looked at: sent at once, with the call stack among the parameters. */
    alert = (message: string, parameters: unknown = {}, includeStackTrace = true): void => {
        if (includeStackTrace && isExtensibleRecord(parameters)) {
            parameters.stack = JSON.stringify(new Error(message).stack);
        }
        this.add(`[alrt] ${message}`, parameters, true);
    };

    warn = (message: string, parameters: unknown = ''): void => {
        this.add(`[warn] ${message}`, parameters, true);
    };

    /** For what is unexpected but harmless. */
    hmmm = (message: string, parameters: unknown = ''): void => {
        this.add(`[hmmm] ${message}`, parameters, false);
    };

    /** Shows a line on this machine only. */
    client = (message: string, extraData: unknown = ''): void => {
        this.options.clientLoggingCallback?.(redactText(message), redact(extraData));
    };

    logToServer = (): void => {
        if (this.logLines.every((line) => line.onlyFlushWithOthers)) {
            return;
        }
        const lines = this.logLines.map(({message, parameters, timestamp}) => ({message, parameters, timestamp}));
        this.logLines = [];
        const sending = this.options.serverLoggingCallback(this, {api_setCookie: false, logPacket: JSON.stringify(lines)});
        sending?.then(
            (reply) => {
                if (reply?.requestID) {
                    this.info('Previous log requestID', false, {requestID: reply.requestID}, true);
                }
            },
            // The request pipeline reports its own failures; a line here would be sent the same way and fail again.
            () => undefined,
        );
    };

    private add(message: string, parameters: unknown, sendNow: boolean, onlyFlushWithOthers = false, extraData: unknown = '') {
        const line = {message: redactText(message), parameters: redact(parameters), onlyFlushWithOthers, timestamp: new Date()};
        const count = this.logLines.push(line);
        if (this.options.isDebug) {
            this.client(`${line.message} - ${JSON.stringify(line.parameters)}`, extraData);
        }
        if (sendNow || count > this.limit) {
            this.logToServer();
        }
    }
}

function isExtensibleRecord(value: unknown): value is Record<string, unknown> {
    return typeof value === 'object' && value !== null && !Array.isArray(value) && Object.isExtensible(value);
}
