import {DevTools, formatActionName} from './devTools';
import {LOG_KEY} from './logger';
import type {StoreLogger} from './logger';
import {checkCompatibilityWithExistingValue} from './values';
import type {StoreRecord} from './values';

/** Writes down what happens to keys, for the log and for the state inspector. Values reach neither the log nor, when secret, the inspector. */
export class Journal {
    private readonly logger: StoreLogger;
    private readonly isPrivate: (key: string) => boolean;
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
        this.logger.logInfo(`${method} called for key: ${key}${value === null ? ' (removed)' : ''} hasChanged: ${hasChanged}`);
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
}
