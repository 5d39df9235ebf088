import {useSyncExternalStore} from 'react';

function subscribe(onChange: () => void) {
    document.addEventListener('focusin', onChange);
    document.addEventListener('focusout', onChange);
    return () => {
        document.removeEventListener('focusin', onChange);
        document.removeEventListener('focusout', onChange);
    };
}

/** The role of the element that has the focus, or null. */
export function useActiveElementRole() {
    return useSyncExternalStore(subscribe, () => document.activeElement?.getAttribute('role') ?? null);
}
