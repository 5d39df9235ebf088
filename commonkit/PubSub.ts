import {isFunction, isObject} from './Func';

type Bus = {
    ERROR: string;
    /** Gives the ID that ends the subscription. */
    subscribe: (eventName: string, callback?: Callback, scope?: unknown) => string;
    /** Calls back for the first event only. */
    once: (eventName: string, callback: Callback, scope?: unknown) => string;
    /** Gives the bus, or nothing for a name that nobody ever subscribed to. */
    publish: (eventName: string, data?: unknown) => Bus | undefined;
    unsubscribe: (ids: string | readonly string[]) => void;
};

type Callback = (this: unknown, data: unknown) => void;

const SEPARATOR = '@#@';
const ERROR = 'ev_error';

const registry = new Map<string, Map<string, {callback: Callback; scope: object}>>();
let counter = 0;

/** Few errors are published, and the logger brings a way to the server of its own: the first page does without. */
async function logError(details: Record<string, unknown>) {
    const {defaultLogger} = await import('./defaultLogger');
    defaultLogger.hmmm('Error published', details);
}

function subscribe(eventName: string, callback?: Callback, scope?: unknown): string {
    if (!eventName) {
        throw new Error('Attempted to subscribe to undefined event');
    }
    counter += 1;
    const id = `${eventName}${SEPARATOR}${counter}`;
    const subscriptions = registry.get(eventName) ?? new Map<string, {callback: Callback; scope: object}>();
    registry.set(eventName, subscriptions);
    subscriptions.set(id, {
        callback: isFunction(callback) ? callback : () => undefined,
        scope: typeof scope === 'object' && isObject(scope) ? scope : globalThis,
    });
    return id;
}

/** Events of the page, by name. A subscriber that throws stops the delivery, and the publisher gets the error. */
export const PubSub: Bus = {
    ERROR,

    subscribe,

    once(eventName, callback, scope) {
        let isSpent = false;
        return subscribe(
            eventName,
            function callOnce(data) {
                if (isSpent) {
                    return;
                }
                isSpent = true;
                callback.call(this, data);
            },
            scope,
        );
    },

    publish(eventName, data = {}) {
        const subscriptions = registry.get(eventName);
        if (!subscriptions) {
            return undefined;
        }
        if (eventName === ERROR) {
            void logError({
                tplt: isObject(data) ? Reflect.get(data, 'tplt') : undefined,
                stackTrace: new Error('published').stack?.split(' at ').slice(2),
            });
        }
        for (const {callback, scope} of subscriptions.values()) {
            callback.call(scope, data);
        }
        return PubSub;
    },

    unsubscribe(ids) {
        for (const id of [ids].flat()) {
            registry.get(id.slice(0, id.lastIndexOf(SEPARATOR)))?.delete(id);
        }
    },
};

/** One subscription that can be ended and renewed. @public */
export class PageEvent {
    private id: string | undefined;

    constructor(
        private readonly eventName: string,
        private readonly callback: Callback,
    ) {}

    subscribe(scope?: unknown): void {
        this.id = PubSub.subscribe(this.eventName, this.callback, scope);
    }

    unsubscribe(): void {
        if (this.id) {
            PubSub.unsubscribe(this.id);
            this.id = undefined;
        }
    }
}
