import {DevTools, formatActionName} from './devTools';
import {LOG_KEY} from './logger';
import type {StoreLogger} from './logger';
import {checkCompatibilityWithExistingValue} from './values';
import type {StoreRecord} from './values';

const SHOWN_KEYS = 10;

/** Writes down what happens to keys, for the log and for the state inspector. Values reach neither the log nor, when secret, the inspector. */
export class Journal {
    private readonly logger: StoreLogger;
    private readonly isPrivate: (key: string) => boolean;
    private readonly lines = new Map<string, string[]>();
    private devTools: DevTools | undefined;

    constructor(logger: StoreLogger, isPrivate: (key: string) => boolean) {
        this.logger = logger;
        this.isPrivate = isPrivate;
    }

    start(usesDevTools: boolean, initialState: StoreRecord) {
        this.devTools = usesDevTools ? new DevTools() : undefined;
        this.devTools?.initState(initialState);
    }

    noteChange(method: string, key: string, value: unknown, hasChanged: boolean) {
        if (key === LOG_KEY) {
            return;
        }
        this.addLine(method, `${key}${value === null ? ' (removed)' : ''}${hasChanged ? '' : ' (unchanged)'}`);
        if (this.devTools?.isConnected) {
            const shown = this.isPrivate(key) ? '<hidden>' : value;
            this.devTools.registerAction(formatActionName(method, key), shown, {[key]: shown});
        }
    }

    noteClear(keysToKeep: readonly string[]) {
        this.devTools?.clearState(keysToKeep);
    }

    /** Whether a value may take another one's place; a refusal is worth an alert. */
    canReplace(method: string, key: string, value: unknown, current: unknown): boolean {
        const types = checkCompatibilityWithExistingValue(value, current);
        if (!types.isCompatible) {
            const {newValueType, existingValueType} = types;
            this.logger.logAlert(
                `Warning: Trying to apply "${method}" with ${newValueType} type to ${existingValueType} type in the key "${key}"`,
            );
        }
        return types.isCompatible;
    }

    /** A reply of the service can write thousands of records: the writes of one turn share a line. */
    private addLine(method: string, text: string) {
        if (this.lines.size === 0) {
            queueMicrotask(() => this.writeLines());
        }
        const lines = this.lines.get(method) ?? [];
        lines.push(text);
        this.lines.set(method, lines);
    }

    private writeLines() {
        for (const [method, lines] of this.lines) {
            const rest = lines.length - SHOWN_KEYS;
            this.logger.logInfo(`${method} called for key: ${lines.slice(0, SHOWN_KEYS).join(', ')}${rest > 0 ? ` and ${rest} more` : ''}`);
        }
        this.lines.clear();
    }
}
