import {useEffect, useEffectEvent, useRef} from 'react';
import {announceDone} from '@src/libs/platform/announce';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';

/** Says once the service has taken a step with results, which leave or change without a word. A refusal is said by its row. */
export function useSpokenSteps(steps: Record<string, ReportMetadata | undefined>) {
    const busy = Object.keys(steps).filter((key) => steps[key]?.isActionLoading);
    const known = useRef(busy);
    const follow = useEffectEvent(() => {
        const isTaken = known.current.some((key) => !steps[key]);
        known.current = busy;
        if (isTaken) {
            announceDone();
        }
    });
    useEffect(() => follow(), [busy.join()]);
}
