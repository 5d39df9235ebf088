import {NavigationContext} from '@react-navigation/core';
import {use, useState, useSyncExternalStore} from 'react';

/** Whether the screen around is the one in use. Outside every navigator it always is. */
export function useIsScreenFocused(): boolean {
    const navigation = use(NavigationContext);
    const [subscribe] = useState(() => (onChange: () => void) => {
        const endings = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
        return () => endings.forEach((end) => end?.());
    });
    return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
