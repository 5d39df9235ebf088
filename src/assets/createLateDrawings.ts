/** Drawings that the first page does without. They load when asked to, or with the first of them that is shown. */
export function createLateDrawings<Drawings>(name: string, fetchDrawings: () => Promise<{default: Drawings}>) {
    let drawings: Drawings | undefined;
    let loading: Promise<void> | undefined;
    const listeners = new Set<() => void>();

    function load(): Promise<void> {
        // Callers during a fetch, and after a successful one, share this promise.
        loading ??= fetchDrawings().then(
            (loaded) => {
                // Set before the listeners run, since they read it back through `getLoaded`.
                drawings = loaded.default;
                listeners.forEach((listener) => listener());
            },
            (error: unknown) => {
                // Forgets the failure so that the next `load` or subscription fetches again.
                loading = undefined;
                throw error;
            },
        );
        return loading;
    }
    return {
        load,
        getLoaded: () => drawings,
        subscribe: (listener: () => void) => {
            // Once loaded, the drawings don't change again, so there is nothing to listen for.
            if (drawings) {
                return () => undefined;
            }
            listeners.add(listener);
            load().catch((error: unknown) => console.error(`The ${name} did not load`, error));
            return () => {
                listeners.delete(listener);
            };
        },
    };
}
