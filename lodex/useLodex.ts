import {isEqual} from 'es-toolkit';
import {useState, useSyncExternalStore} from 'react';
import {store} from './instance';
import type {LodexKey, RecordOf} from './records';
import type {UseLodexOptions, UseLodexResult} from './types';

const NO_DEPENDENCIES: readonly unknown[] = [];

interface Reading<Selected> {
    key: string | undefined;
    source: unknown;
    isLoaded: boolean;
    selector: unknown;
    dependencies: readonly unknown[];
    result: UseLodexResult<Selected>;
}

/** What one caller of the hook read last. As long as nothing changed it gives the same result, which is what keeps the caller from redrawing. */
class Consumer<Value, Selected> {
    private last: Reading<Selected> | undefined;
    /** The key of which a write was heard. Who wants no stored value sees none before that. */
    private heardKey: string | undefined;
    private subscription: {key: string | undefined; subscribe: (onChange: () => void) => () => void} | undefined;

    read(key: string | undefined, options: UseLodexOptions<Value, Selected>, dependencies: readonly unknown[]): UseLodexResult<Selected> {
        const {last} = this;
        const {selector} = options;
        const isLoaded = key === undefined || options.initWithStoredValues === false || store.isLoaded(key);
        const isWithheld = options.initWithStoredValues === false && this.heardKey !== key;
        const source = key === undefined || isWithheld ? undefined : store.peek(key);
        const hasSameInputs =
            dependencies.length === last?.dependencies.length &&
            dependencies.every((value, index) => Object.is(value, last.dependencies[index]));
        if (
            last &&
            last.key === key &&
            last.source === source &&
            last.isLoaded === isLoaded &&
            last.selector === selector &&
            hasSameInputs
        ) {
            return last.result;
        }
        if (!isLoaded && last && last.key !== key && options.allowStaleData) {
            return last.result;
        }
        const selected = isLoaded && !isWithheld ? this.select(key, source, options, dependencies.length === 0) : undefined;
        const previous = last?.result;
        const status = isLoaded ? 'loaded' : 'loading';
        // An equal selection stays the same object, so that the caller is not redrawn for it.
        const value = selector && previous && isEqual(previous[0], selected) ? previous[0] : selected;
        const result: UseLodexResult<Selected> =
            previous && previous[0] === value && previous[1].status === status ? previous : [value, {status}];
        this.last = {key, source, isLoaded, selector, dependencies, result};
        return result;
    }

    /** The same function until the key changes: a new one would make React subscribe again at every redraw. */
    subscribeTo(key: string | undefined, options: UseLodexOptions<Value, Selected>) {
        if (!this.subscription || this.subscription.key !== key) {
            if (this.subscription?.key !== undefined && key !== undefined && !options.allowDynamicKey) {
                store.logger.logHmmm(`useLodex changed its key from ${this.subscription.key} to ${key} without allowDynamicKey`);
            }
            this.subscription = {key, subscribe: (onChange) => this.subscribe(key, options, onChange)};
        }
        return this.subscription.subscribe;
    }

    private subscribe(key: string | undefined, options: UseLodexOptions<Value, Selected>, onChange: () => void) {
        if (key === undefined) {
            return () => undefined;
        }
        const consumerKey = store.snapshotCache.registerConsumer(options);
        const release = options.canEvict === false ? store.recentKeys.block(key) : undefined;
        const connection = store.connect({
            key,
            callback: () => {
                this.heardKey = key;
                if (options.canBeMissing === false && store.peek(key) === undefined) {
                    store.logger.logAlert(`useLodex found no value for a key that must not be missing. Key: ${key}`);
                }
                onChange();
            },
            waitForDaruzuzionCallback: true,
            reuseConnection: false,
            initWithStoredValues: options.initWithStoredValues !== false,
        });
        return () => {
            store.disconnect(connection);
            store.snapshotCache.deregisterConsumer(key, consumerKey);
            release?.();
        };
    }

    private select(
        key: string | undefined,
        source: unknown,
        options: UseLodexOptions<Value, Selected>,
        mayShare: boolean,
    ): Selected | undefined {
        const {selector} = options;
        if (!selector || key === undefined) {
            return source as Selected | undefined;
        }
        const consumerKey = store.snapshotCache.consumerKeyOf(options);
        const known = mayShare ? store.snapshotCache.getCachedResult(key, consumerKey) : undefined;
        if (known) {
            return known.result as Selected;
        }
        const selected = selector(source as Value | undefined);
        if (mayShare) {
            store.snapshotCache.setCachedResult(key, consumerKey, selected);
        }
        return selected;
    }
}

/**
 * Reads a key in a screen; the caller is redrawn when the value, or the selector's result, changes. A family's prefix gives all its
 * members, an undefined key nothing. `dependencies` are what a selector reads besides the value.
 */
export function useLodex<Key extends LodexKey, Selected = RecordOf<Key>>(
    key: Key | undefined,
    options: UseLodexOptions<RecordOf<Key>, Selected> = {},
    dependencies: readonly unknown[] = NO_DEPENDENCIES,
): UseLodexResult<Selected> {
    'use no memo';
    const [consumer] = useState(() => new Consumer<RecordOf<Key>, Selected>());
    return useSyncExternalStore(consumer.subscribeTo(key, options), () => consumer.read(key, options, dependencies));
}
