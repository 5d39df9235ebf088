import {createContext, use, useLayoutEffect, useState, useSyncExternalStore} from 'react';

const PAGE = 0;

/** The layers over the page that are open. A later one has a higher number and lies on top. */
const openLayers = new Set<number>();
/** The modals among them, also those that are still leaving. */
const modalLayers = new Set<number>();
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

/** Makes the caller a layer that takes the keys from all below it while it is open. */
export function useKeyLayer(isOpen: boolean): number {
    const [layer] = useState(getNextLayer);
    useLayoutEffect(() => {
        if (!isOpen) {
            return undefined;
        }
        openLayers.add(layer);
        return () => void openLayers.delete(layer);
    }, [layer, isOpen]);
    return layer;
}

/** The same, and the buttons below it hear no Enter until it is gone from the page. */
export function useModalLayer(isOpen: boolean): number {
    const layer = useKeyLayer(isOpen);
    useLayoutEffect(() => {
        modalLayers.add(layer);
        announce();
        return () => {
            modalLayers.delete(layer);
            announce();
        };
    }, [layer]);
    return layer;
}

/** Whether no modal lies over the caller. */
export function useIsInTopLayer(): boolean {
    const layer = use(LayerContext);
    return useSyncExternalStore(subscribe, () => layer !== undefined && layer >= Math.max(PAGE, ...modalLayers));
}

/** The layer that gets the keys. */
export const getFrontLayer = () => Math.max(PAGE, ...openLayers);
