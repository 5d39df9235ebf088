import {useEffect, useState} from 'react';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDesktopBridge} from '@src/libs/platform/desktop/desktopBridge';

/** The desktop app, unless a link started it, goes on where it was left. Tells when the page's address is the one to begin with. */
export function useLastVisitedPath(): boolean {
    const [isKnown, setIsKnown] = useState(() => !getDesktopBridge() || window.location.pathname + window.location.search !== '/');
    useEffect(() => {
        if (isKnown) {
            return undefined;
        }
        const connection = Lodex.connectWithoutView({
            key: LODEXKEYS.LAST_VISITED_PATH,
            callback: (path) => {
                if (path && /^\/\w/.test(path)) {
                    window.history.replaceState(null, '', path);
                }
                setIsKnown(true);
            },
        });
        return () => Lodex.disconnect(connection);
    }, [isKnown]);
    return isKnown;
}
