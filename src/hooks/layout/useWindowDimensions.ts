import {useSyncExternalStore} from 'react';

function subscribe(onChange: () => void) {
    window.addEventListener('resize', onChange);
    return () => window.removeEventListener('resize', onChange);
}

/** The size of the window in pixels; follows the window. */
export function useWindowDimensions() {
    const width = useSyncExternalStore(subscribe, () => window.innerWidth);
    const height = useSyncExternalStore(subscribe, () => window.innerHeight);
    return {width, height};
}
