import {useEffect, useEffectEvent, useRef} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {announce} from '@src/libs/platform/announce';

/** Results that the store still has are asked for anew at once. */
const PAUSE = 500;

/** Says that a search is under way, and then once what has come of it. Whoever sees the results needs to hear neither. */
export function useSpokenOutcome(isUnderWay: boolean, outcome: string) {
    const {translate} = useLocalize();
    const isSaid = useRef(false);
    const speak = useEffectEvent(() => {
        if (!isSaid.current) {
            isSaid.current = !isUnderWay;
            announce(isUnderWay ? translate('search.loadingResults') : outcome);
        }
    });
    useEffect(() => {
        const timer = window.setTimeout(speak, PAUSE);
        return () => window.clearTimeout(timer);
    }, [isUnderWay]);
}
