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
        const now = getLocalDateFromDatetime();
        setTimes({...times, isOffline, ...(isOffline ? {lastOfflineAt: now} : {lastOnlineAt: now})});
    }
    return times;
}
