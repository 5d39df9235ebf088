import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Network} from '@src/types/lodex/Network';

const {UNKNOWN} = CONST.NETWORK.NETWORK_STATUS;

const getConnection = (network?: Network) => ({
    isMarkedOffline: !!network?.isOffline || !!network?.shouldForceOffline,
    // Until the first answer or failure the client counts as online
    isKnown: !!network?.shouldForceOffline || (network?.networkStatus ?? UNKNOWN) !== UNKNOWN,
    lastOfflineAt: network?.lastOfflineAt,
});
const NO_CONNECTION = getConnection();

/** Whether the service can be reached. `onReconnect` is called each time that it can be again. */
export function useNetwork({onReconnect}: {onReconnect?: () => void} = {}) {
    const [{isMarkedOffline, isKnown, lastOfflineAt} = NO_CONNECTION] = useLodex(LODEXKEYS.NETWORK, {selector: getConnection});
    const wasOffline = useRef(isMarkedOffline);
    const reconnect = useEffectEvent(() => onReconnect?.());

    useEffect(() => {
        if (wasOffline.current && !isMarkedOffline) {
            reconnect();
        }
        wasOffline.current = isMarkedOffline;
    }, [isMarkedOffline]);

    return {isOffline: isMarkedOffline && isKnown, lastOfflineAt};
}
