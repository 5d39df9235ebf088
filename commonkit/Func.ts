type AnyFunction = (...args: never[]) => unknown;

export function isFunction(value: unknown): value is AnyFunction {
    return typeof value === 'function';
}

/** True for functions too. */
export function isObject(value: unknown): value is object {
    return isFunction(value) || (typeof value === 'object' && value !== null);
}

/** @public */
export function isWindowAvailable(): boolean {
    return typeof window !== 'undefined';
}

/** @public */
export function isNavigatorAvailable(): boolean {
    return typeof navigator !== 'undefined';
}

function invoke(fn: unknown, args: readonly unknown[] = [], scope?: unknown): unknown {
    return isFunction(fn) ? Reflect.apply(fn, scope, args) : null;
}

/** Calls functions that may be missing. @public */
export const Func = {
    /** The function's result; null when there is no function. */
    invoke,

    /** Like `invoke`, but what is empty becomes a resolved promise. */
    invokeAsync(fn: unknown, args: readonly unknown[] = [], scope?: unknown): unknown {
        return invoke(fn, args, scope) || Promise.resolve();
    },

    bulkInvoke(fns: readonly unknown[], args: readonly unknown[] = []): void {
        fns.forEach((fn) => invoke(fn, args));
    },

    die(): never {
        throw new Error('Aborting execution.');
    },

    /** Calls the method of that name on every item. */
    mapByName(items: readonly object[] | Record<string, object>, methodName: string): unknown[] {
        return Object.values(items).map((item: object) => invoke(Reflect.get(item, methodName), [], item));
    },
};
