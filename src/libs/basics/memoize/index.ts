/*
 * Wraps a function or class so that calls with equal keys are answered from a bounded cache. Each
 * call turns its arguments into a key, lets the cache find or compute the value, and reports the
 * outcome and time to the statistics. The wrapper carries its cache and monitoring switches, and
 * is registered so that all wrappers can be monitored together.
 */
import {isEqual} from 'es-toolkit';
import {arraysEqual} from '../arraysEqual';
import {MemoizeCache} from './MemoizeCache';
import {MemoizeRegistry} from './MemoizeRegistry';
import {MemoizeStats} from './MemoizeStats';
import type {StatsRecord} from './MemoizeStats';

type Callable = ((...args: never[]) => unknown) | (new (...args: never[]) => object);
type ArgumentsOf<Fn extends Callable> = Fn extends (...args: infer Args) => unknown
    ? Args
    : Fn extends new (...args: infer Args) => object
      ? Args
      : never;
type ResultOf<Fn extends Callable> = Fn extends (...args: never[]) => infer Result ? Result : unknown;

export interface MemoizeOptions<Fn extends Callable> {
    /** How many results are kept. */
    maxSize?: number;
    /** Only the first so many arguments tell calls apart. */
    maxArgs?: number;
    /** By contents, or each argument by identity, which is faster. */
    equality?: 'deep' | 'shallow';
    /** Calls for which this holds are computed anew each time. */
    skipCache?: (args: ArgumentsOf<Fn>) => boolean;
    /** Turns the arguments into what tells calls apart. */
    transformKey?: (args: Array<ArgumentsOf<Fn>[number]>) => unknown;
    monitor?: boolean;
    monitoringName?: string;
}

export type Memoized<Fn extends Callable> = Fn & {
    cache: MemoizeCache<unknown, ResultOf<Fn>>;
    startMonitoring: () => void;
    stopMonitoring: () => StatsRecord;
};

const DEFAULT_MAX_SIZE = 100;

function areKeysShallowEqual(a: unknown, b: unknown) {
    // Lists are compared item by item. A key from `transformKey` that is no array goes through
    // `Object.is`, so an object built anew for each call would never match.
    return Array.isArray(a) && Array.isArray(b) ? arraysEqual(a, b) : Object.is(a, b);
}

/** A function, or a class, that answers calls with equal arguments from memory. */
export function memoize<Fn extends Callable>(fn: Fn, options: MemoizeOptions<Fn> = {}): Memoized<Fn> {
    const {maxSize = DEFAULT_MAX_SIZE, maxArgs, equality = 'deep', skipCache, transformKey, monitor = false} = options;
    const cache = new MemoizeCache<unknown, ResultOf<Fn>>(maxSize, equality === 'shallow' ? areKeysShallowEqual : isEqual);
    const stats = new MemoizeStats(monitor || MemoizeRegistry.isMonitoringEnabled());

    function memoized(this: unknown, ...args: ArgumentsOf<Fn>): unknown {
        // Set only for a call with `new`. As the wrapper then returns an object, that object
        // replaces the fresh `this`, and equal arguments yield the same instance again.
        const isConstructing = new.target !== undefined;
        // `this` is passed on but is no part of the key, so calls on different objects with equal
        // arguments share one result.
        const compute = () => (isConstructing ? Reflect.construct(fn, args) : Reflect.apply(fn, this, args)) as ResultOf<Fn>;
        // Such a call neither reads nor fills the cache, and the statistics don't see it.
        if (skipCache?.(args)) {
            return compute();
        }
        const entry = stats.createEntry();
        const start = performance.now();
        const keyArguments: Array<ArgumentsOf<Fn>[number]> = maxArgs === undefined ? args : args.slice(0, maxArgs);
        // Taken for a hit until the callback, which runs only on a miss, says otherwise. If the
        // computation throws, nothing is kept or counted, and the next call tries again.
        entry.didHit = true;
        const {value} = cache.getSet(transformKey ? transformKey(keyArguments) : keyArguments, () => {
            const computeStart = performance.now();
            const result = compute();
            entry.didHit = false;
            entry.processingTime = performance.now() - computeStart;
            return result;
        });
        // After a miss the time of the computation alone is already there, so only a hit gets the
        // time of the key and the lookup.
        entry.processingTime ??= performance.now() - start;
        entry.cacheSize = cache.size;
        stats.saveEntry(entry);
        return value;
    }

    const result = Object.assign(memoized, {cache, startMonitoring: stats.startMonitoring, stopMonitoring: stats.stopMonitoring});
    MemoizeRegistry.registerMemoized(options.monitoringName ?? fn.name, result);
    return result as unknown as Memoized<Fn>;
}
