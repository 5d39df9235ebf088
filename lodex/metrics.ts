/**
 * Puts calls of chosen operations on the performance timeline once a global switch is turned on.
 * An object is registered first and waits as a listener in a module-wide set. Setting the switch
 * tells the listeners, and the first true one makes them replace the named methods by wrappers
 * that mark the start, run the original and measure to its end. That replacement happens once per
 * registration and outlasts the switch.
 */
interface GlobalSettings {
    enablePerformanceMetrics: boolean;
}

type Listener = (settings: GlobalSettings) => void;

const settings: GlobalSettings = {enablePerformanceMetrics: false};
const listeners = new Set<Listener>();

export function setPerformanceMetricsEnabled(isEnabled: boolean) {
    settings.enablePerformanceMetrics = isEnabled;
    // Registering calls no listener, so one added while the switch is on waits for the next call
    // here.
    listeners.forEach((listener) => listener(settings));
}

/** @public */
export function isPerformanceMetricsEnabled() {
    return settings.enablePerformanceMetrics;
}

function addGlobalSettingsChangeListener(listener: Listener): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
}

/** Arguments can hold functions and files, which the timeline refuses; their text form always fits. */
function measure(name: string, start: number, detail: Record<string, unknown>) {
    try {
        performance.measure(name, {start, end: performance.now(), detail});
    } catch {
        performance.measure(name, {start, end: performance.now(), detail: null});
    }
}

function mark(label: string, detail: Record<string, unknown>): number {
    try {
        return performance.mark(label, {detail}).startTime;
    } catch {
        return performance.mark(label, {detail: {label}}).startTime;
    }
}

/** The same operation, with each call shown on the performance timeline. */
function measureOperation<Args extends unknown[], Result>(
    operation: (...args: Args) => Result,
    label = operation.name,
): (...args: Args) => Result {
    const measured = (...args: Args): Result => {
        const detail = {args, label};
        const start = mark(label, detail);
        const name = `${label} [${args.join(',')}]`;
        const result = operation(...args);
        if (result instanceof Promise) {
            // The caller gets the original promise, so a rejection still reaches it; this branch
            // only measures when it settles.
            result.then(
                (value: unknown) => measure(name, start, {...detail, result: value}),
                (error: unknown) => measure(name, start, {...detail, error}),
            );
        } else {
            measure(name, start, {...detail, result});
        }
        return result;
    };
    Object.defineProperty(measured, 'name', {value: `${label}_DECORATED`});
    return measured;
}

/** Replaces an object's operations by measured ones as soon as measuring is switched on. */
export function measureWhenEnabled(target: object, operations: readonly string[], group: string) {
    const stopListening = addGlobalSettingsChangeListener(({enablePerformanceMetrics}) => {
        if (!enablePerformanceMetrics) {
            return;
        }
        // Without this, a second switching on would wrap the wrappers and measure each call twice.
        stopListening();
        for (const name of operations) {
            const operation: unknown = Reflect.get(target, name);
            if (typeof operation === 'function') {
                // The wrapper calls its operation without an object, so the target is bound here
                // to keep its methods working.
                Object.defineProperty(target, name, {value: measureOperation(operation.bind(target), `${group}.${name}`)});
            }
        }
    });
}
