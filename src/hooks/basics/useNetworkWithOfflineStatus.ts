import {useState} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from './useNetwork';

/** Until when this window could be reached, and since when again. */
export function useNetworkWithOfflineStatus() {
    const {isOffline, lastOfflineAt} = useNetwork();
    const {getLocalDateFromDatetime} = useLocalize();
    const [times, setTimes] = useState(() => ({
        isOffline,
        lastOfflineAt: isOffline && lastOfflineAt ? getLocalDateFromDatetime(lastOfflineAt) : undefined,
        lastOnlineAt: isOffline ? undefined : getLocalDateFromDatetime(),
    }));
    if (times.isOffline !== isOffline) {
        // Read in here, since the compiler keeps what is read while drawing: the second "now" would be the first one
        setTimes((before) => ({...before, isOffline, [isOffline ? 'lastOfflineAt' : 'lastOnlineAt']: getLocalDateFromDatetime()}));
    }
    return times;
}
