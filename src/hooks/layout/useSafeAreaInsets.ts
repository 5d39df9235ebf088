import {useSyncExternalStore} from 'react';

const SIDES = ['top', 'bottom', 'left', 'right'] as const;
type Insets = Record<(typeof SIDES)[number], number>;

const listeners = new Set<() => void>();
let insets: Insets = {top: 0, bottom: 0, left: 0, right: 0};

/** What a notch or a rounded corner covers of the window. Only a style can ask the browser for it. */
function measure() {
    const probe = document.createElement('div');
    const paddings = SIDES.map((side) => `padding-${side}:env(safe-area-inset-${side},0px)`);
    probe.style.cssText = `position:fixed;visibility:hidden;${paddings.join(';')}`;
    document.body.append(probe);
    const style = getComputedStyle(probe);
    const read = (side: string) => Number.parseFloat(style.getPropertyValue(`padding-${side}`)) || 0;
    const measured: Insets = {top: read('top'), bottom: read('bottom'), left: read('left'), right: read('right')};
    probe.remove();
    if (SIDES.some((side) => measured[side] !== insets[side])) {
        insets = measured;
        listeners.forEach((listener) => listener());
    }
}

function subscribe(listener: () => void) {
    listeners.add(listener);
    if (listeners.size === 1) {
        measure();
        window.addEventListener('resize', measure);
    }
    return () => {
        listeners.delete(listener);
        if (listeners.size === 0) {
            window.removeEventListener('resize', measure);
        }
    };
}

/** The parts of the window that content must keep clear of. */
export function useSafeAreaInsets(): Insets {
    return useSyncExternalStore(subscribe, () => insets);
}
