/*
 * Shows the current time in somebody's zone and keeps it fresh with a one-second interval. The
 * formatted text is the state, so a tick that yields the same text changes nothing on screen.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {Timers} from '@src/libs/basics/Timers';
import type {Timezone} from '@src/types/lodex/people/PersonalDetails';
import {isKnownZone} from '@src/libs/formats/timezoneNames';

/** What time it is where somebody is, right to the minute. */
export function AutoUpdateTime({timezone}: {timezone: Timezone}) {
    const {translate, getLocalDateFromDatetime} = useLocalize();
    const consult = useRule();
    const selected = timezone.selected || undefined;
    const isKnown = isKnownZone(selected);
    // Joins the time and the zone's abbreviation, leaving out whichever is empty.
    const readTime = () => {
        if (!isKnown) {
            return '';
        }
        const now = getLocalDateFromDatetime(undefined, selected);
        return [DateUtils.formatToLocalTime(now), selected && DateUtils.getZoneAbbreviation(now, selected)].filter(Boolean).join(' ');
    };
    const [time, setTime] = useState(() => consult(readTime));
    // Lets the interval, which is set only once, call the readTime of the latest render rather
    // than keep the first one's locale and zone.
    const update = useEffectEvent(() => setTime(readTime()));
    useEffect(() => {
        const timer = Timers.register(window.setInterval(() => update(), 1000));
        return () => window.clearInterval(timer);
    }, []);
    // An unknown zone renders nothing.
    return isKnown && <MenuItemWithTopDescription interactive={false} title={time} description={translate('detailsPage.localTime')} />;
}
