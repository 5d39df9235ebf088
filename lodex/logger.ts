import type {LogRecord} from './types';

/** The client's log is itself kept in the store: logging what happens to it would never end. */
export const LOG_KEY = 'logs';

type Parameters = Record<string, unknown>;

/** Hands the store's messages to the client's log. Until a sink is registered they are dropped. */
export class StoreLogger {
    private sink: ((record: LogRecord) => void) | undefined;

    registerLogger(sink: (record: LogRecord) => void) {
        this.sink = sink;
    }

    logInfo(text: string, parameters?: Parameters) {
        this.send('info', text, parameters);
    }

    logAlert(text: string, parameters?: Parameters) {
        this.send('alert', text, parameters);
    }

    logHmmm(text: string, parameters?: Parameters) {
        this.send('hmmm', text, parameters);
    }

    private send(level: LogRecord['level'], text: string, parameters: Parameters | undefined) {
        this.sink?.({message: `[Lodex] ${text}`, level, ...(parameters && {parameters})});
    }
}
