import {TZDate} from '@date-fns/tz';
import {parse} from 'date-fns';
import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useCurrentUserPersonalDetails} from './useCurrentUserPersonalDetails';
import type {CustomStatus} from '@src/types/lodex/people/PersonalDetails';

/** Timers stand still while the device sleeps, so the clock is looked at again before long. */
const LONGEST_WAIT = 60_000;

function getEnd(clearAfter: string | undefined, timezone: string | undefined): number {
    const now = timezone ? new TZDate(Date.now(), timezone) : new Date();
    const end = clearAfter ? parse(clearAfter, CONST.DATE.FNS_DATE_TIME_FORMAT_STRING, now).getTime() : Number.NaN;
    return Number.isNaN(end) ? Infinity : end;
}

/**
 * A status for as long as it holds: it goes away by itself when its time has come.
 * That time is a local one, so the status of somebody else needs their time zone.
 */
export function useCustomStatus(status: CustomStatus | null | undefined, timezone?: string): CustomStatus | undefined {
    const [now, setNow] = useState(Date.now);
    const end = getEnd(status?.clearAfter, timezone);
    useEffect(() => {
        if (end <= now || end === Infinity) {
            return;
        }
        const timer = window.setTimeout(() => setNow(Date.now()), Math.min(Math.max(end - Date.now(), 0), LONGEST_WAIT));
        return () => window.clearTimeout(timer);
    }, [end, now]);
    return status && end > now ? status : undefined;
}

/** The user's own status, for as long as colleagues see it. */
export function useOwnStatus(): CustomStatus | undefined {
    const {status, timezone} = useCurrentUserPersonalDetails();
    return useCustomStatus(status, timezone?.selected);
}
