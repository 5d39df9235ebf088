import {createContext, use, useLayoutEffect, useState, useSyncExternalStore} from 'react';

const PAGE = 0;

/** The layers over the page that keep the keys to themselves. A later one has a higher number and lies on top. */
const layers = new Set<number>();
const listeners = new Set<() => void>();
let lastLayer = PAGE;

function getNextLayer() {
    lastLayer += 1;
    return lastLayer;
}

function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
}

const announce = () => listeners.forEach((listener) => listener());

/** The layer in which something is drawn; none while that layer is leaving. */
export const LayerContext = createContext<number | undefined>(PAGE);

/** Makes the caller a layer for as long as it is drawn. */
export function useNewLayer(): number {
    const [layer] = useState(getNextLayer);
    useLayoutEffect(() => {
        layers.add(layer);
        announce();
        return () => {
            layers.delete(layer);
            announce();
        };
    }, [layer]);
    return layer;
}

/** Whether no modal lies over the caller. */
export function useIsInTopLayer(): boolean {
    const layer = use(LayerContext);
    return useSyncExternalStore(subscribe, () => layer === Math.max(PAGE, ...layers));
}
