import {AsyncLocalStorage} from 'node:async_hooks';
import {vi} from 'vitest';

const frames = new AsyncLocalStorage<Frame | undefined>();

type Step<Parameters extends unknown[] = unknown[]> = (...parameters: Parameters) => unknown;

/**
 * What the platform gives a window, and takes away when that closes. All windows of a test share one process: their calls are told apart by
 * who has begun them, and what a closed one still does reaches neither the disk nor the service nor another window.
 */
export class Frame {
    isClosed = false;
    private readonly endings = new Set<() => void>();
    readonly lastWords = new Set<Step>();

    run<Result>(step: () => Result): Result {
        return frames.run(this, step);
    }

    /** The same parts, whose functions run in this window. */
    hold<Parts extends object>(parts: Parts): Parts {
        return new Proxy(parts, {
            get: (target, name) => {
                const part: unknown = Reflect.get(target, name);
                if (typeof part === 'function') {
                    return (...parameters: unknown[]) => this.run(() => Reflect.apply(part, target, parameters) as unknown);
                }
                return typeof part === 'object' && part !== null ? this.hold(part) : part;
            },
        });
    }

    atEnd(end: () => void) {
        this.endings.add(end);
    }

    /** Closes the window, or ends it as a loss of power would. */
    close(isSudden: boolean) {
        if (!isSudden) {
            this.run(() => this.lastWords.forEach((say) => say()));
        }
        this.isClosed = true;
        this.endings.forEach((end) => end());
    }
}

/** A step that only happens while the window that has asked for it is open. */
export function whileOpen<Parameters extends unknown[]>(step: Step<Parameters>) {
    const frame = frames.getStore();
    return (...parameters: Parameters) => (frame?.isClosed ? undefined : frames.run(frame, () => step(...parameters)));
}

/** Nobody hears in a closed window. */
export function answerWhileOpen<Result>(answer: Promise<Result>): Promise<Result> {
    return new Promise((resolve, reject) => {
        answer.then(whileOpen(resolve), whileOpen(reject));
    });
}

/** One lock manager for all windows, as the platform has it. A window's locks end with it. */
function createLocks() {
    const queues = new Map<string, Promise<unknown>>();
    const held = new Set<string>();
    return {
        request: (name: string, ...rest: [unknown, unknown?]) => {
            const frame = frames.getStore();
            const step = rest.at(-1) as (lock: object | null) => unknown;
            const isImpatient = !!(rest[0] as {ifAvailable?: boolean}).ifAvailable;
            if (isImpatient && held.has(name)) {
                return Promise.resolve(step(null));
            }
            const run = async () => {
                if (frame?.isClosed) {
                    return undefined;
                }
                held.add(name);
                try {
                    return await Promise.race([step({name}), new Promise<void>((resolve) => frame?.atEnd(resolve))]);
                } finally {
                    held.delete(name);
                }
            };
            const result = (queues.get(name) ?? Promise.resolve()).then(run);
            queues.set(
                name,
                result.catch(() => undefined),
            );
            return answerWhileOpen(result);
        },
        query: () => Promise.resolve({held: [...held].map((name) => ({name})), pending: []}),
    };
}

function divideEvents() {
    const {addEventListener, removeEventListener} = window;
    const bound = new WeakMap<Step, Step>();
    Object.assign(window, {
        addEventListener: (type: string, listener: Step, options?: AddEventListenerOptions) => {
            const frame = frames.getStore();
            if (type === 'pagehide') {
                frame?.lastWords.add(listener);
                return;
            }
            const hear = bound.get(listener) ?? whileOpen(listener);
            bound.set(listener, hear);
            frame?.atEnd(() => removeEventListener.call(window, type, hear));
            addEventListener.call(window, type, hear, options);
        },
        removeEventListener: (type: string, listener: Step) => {
            frames.getStore()?.lastWords.delete(listener);
            removeEventListener.call(window, type, bound.get(listener) ?? listener);
        },
    });
}

/** Takes all that is asked of it, and never answers. */
const silence: object = new Proxy(() => {}, {get: () => silence, set: () => true, apply: () => silence});

function divideDatabases() {
    const {open} = IDBFactory.prototype;
    IDBFactory.prototype.open = function openInWindow(...settings) {
        const frame = frames.getStore();
        if (frame?.isClosed) {
            return silence as IDBOpenDBRequest;
        }
        const request = open.apply(this, settings);
        request.addEventListener?.('success', () => {
            const {result} = request;
            let onClose: Step | undefined;
            Object.defineProperty(result, 'onclose', {
                get: () => onClose,
                set: (listener: Step | null) => {
                    onClose = listener ? frames.run(frame, () => whileOpen(listener)) : undefined;
                },
            });
            frame?.atEnd(() => result.close());
        });
        return request;
    };
    const {transaction} = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function beginInWindow(...settings) {
        if (frames.getStore()?.isClosed) {
            return silence as IDBTransaction;
        }
        const begun = transaction.apply(this, settings);
        // Otherwise it would go on in the name of the one that it has waited for.
        const steps = begun as unknown as {_start?: Step};
        steps._start &&= AsyncLocalStorage.bind(steps._start.bind(begun));
        return begun;
    };
}

/** Gives each window a platform of its own, but for the disk, the service and the locks. */
export function dividePlatform() {
    vi.stubGlobal('navigator', {onLine: true, locks: createLocks()});
    const {setInterval: repeat} = globalThis;
    vi.stubGlobal('setInterval', (...settings: Parameters<typeof repeat>) => {
        const timer = repeat(...settings);
        frames.getStore()?.atEnd(() => clearInterval(timer));
        return timer;
    });
    divideEvents();
    divideDatabases();
}
