import {useSyncExternalStore} from 'react';
import {hasFocus, isVisible} from '@src/libs/Visibility';

function subscribe(onChange: () => void) {
    document.addEventListener('visibilitychange', onChange);
    window.addEventListener('focus', onChange);
    window.addEventListener('blur', onChange);
    return () => {
        document.removeEventListener('visibilitychange', onChange);
        window.removeEventListener('focus', onChange);
        window.removeEventListener('blur', onChange);
    };
}

/** Whether somebody looks at this window, so that what it shows may count as read. */
export const useIsWindowActive = () => useSyncExternalStore(subscribe, () => isVisible() && hasFocus());
