import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** Whether the service can be reached. Until the first answer or failure the client counts as online. */
export function useNetwork({onReconnect}: {onReconnect?: () => void} = {}) {
    const [network] = useLodex(LODEXKEYS.NETWORK);
    const isMarkedOffline = network?.isOffline ?? false;
    const wasOffline = useRef(isMarkedOffline);
    const reconnect = useEffectEvent(() => onReconnect?.());

    useEffect(() => {
        if (wasOffline.current && !isMarkedOffline) {
            reconnect();
        }
        wasOffline.current = isMarkedOffline;
    }, [isMarkedOffline]);

    const isKnown = !!network?.networkStatus && network.networkStatus !== 'unknown';
    return {isOffline: isMarkedOffline && isKnown, lastOfflineAt: network?.lastOfflineAt};
}
