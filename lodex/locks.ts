const lastSteps = new Map<string, Promise<unknown>>();

/** Runs one step at a time for each name: across all windows where the platform has locks, else within this process. */
export async function withLock(name: string, step: () => Promise<void>): Promise<void> {
    if (typeof navigator !== 'undefined' && 'locks' in navigator && navigator.locks) {
        await navigator.locks.request(name, step);
        return;
    }
    const current = (lastSteps.get(name) ?? Promise.resolve()).then(step);
    const settled = current.catch(() => undefined);
    lastSteps.set(name, settled);
    try {
        await current;
    } finally {
        if (lastSteps.get(name) === settled) {
            lastSteps.delete(name);
        }
    }
}

/** Runs the step unless somebody is at one of this name, or waits to be. */
export async function withFreeLock(name: string, step: () => void): Promise<void> {
    if (typeof navigator !== 'undefined' && 'locks' in navigator && navigator.locks) {
        await navigator.locks.request(name, {ifAvailable: true}, (lock) => lock && step());
    } else if (!lastSteps.has(name)) {
        await withLock(name, async () => step());
    }
}
