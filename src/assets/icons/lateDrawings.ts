import type drawings from './drawings.json';
import type {Drawing} from '../createImage';

type Groups = Record<keyof typeof drawings, Record<string, Drawing | undefined>>;

let groups: Groups | undefined;
let loading: Promise<void> | undefined;
const listeners = new Set<() => void>();

async function load() {
    ({default: groups} = await import('./drawings.json'));
    listeners.forEach((listener) => listener());
}

/** The drawings that the first page does without. They load before the first signed-in screen, or with the first that is shown. */
export const lateDrawings = {
    load(): Promise<void> {
        loading ??= load().catch((error: unknown) => {
            loading = undefined;
            throw error;
        });
        return loading;
    },
    get: (group: keyof Groups, name: string) => groups?.[group][name],
    subscribe(listener: () => void) {
        if (groups) {
            return () => undefined;
        }
        listeners.add(listener);
        lateDrawings.load().catch((error: unknown) => console.error('The icons did not load', error));
        return () => {
            listeners.delete(listener);
        };
    },
};
