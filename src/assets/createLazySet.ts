/** A set of pictures that is fetched once, when somebody first asks for it. A failed fetch is forgotten: the next call tries again. */
export function createLazySet<Pictures>(name: string, load: () => Promise<Pictures>) {
    let current: Pictures | undefined;
    let pending: Promise<Pictures> | undefined;

    async function fetchSet() {
        try {
            current = await load();
            return current;
        } catch (error) {
            pending = undefined;
            throw new Error(`Failed to load ${name} chunk: ${error instanceof Error ? error.message : String(error)}`, {cause: error});
        }
    }

    return {
        /** The set when it is there already. */
        getLoaded: () => current,
        load: () => {
            pending ??= fetchSet();
            return pending;
        },
    };
}
