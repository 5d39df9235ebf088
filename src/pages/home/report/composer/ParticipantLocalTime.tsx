/*
 * Shows one line with the participant's name and the time at their place. The first time is read
 * while the state is set up, and an interval reads it again each second until the component is
 * unmounted.
 */
import {Str} from '@commonkit/str';
import {useEffect, useEffectEvent, useState} from 'react';
import {Text} from '@src/components/controls/Text';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {Timers} from '@src/libs/basics/Timers';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';

/** What time it is where the other person is. */
export function ParticipantLocalTime({participant}: {participant: PersonalDetails}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, getLocalDateFromDatetime} = useLocalize();
    const user = Str.shortenNames(participant.firstName, participant.lastName) || formatPhoneNumber(participant.displayName);
    const readTime = () => DateUtils.formatToLocalTime(getLocalDateFromDatetime(undefined, participant.timezone?.selected));
    const consult = useRule();
    const [time, setTime] = useState(() => consult(readTime));
    // Being an effect event, it sees the participant of the latest render. That lets the interval
    // be set up once, with an empty dependency list, and still follow a changed time zone.
    const update = useEffectEvent(() => setTime(readTime()));
    useEffect(() => {
        const timer = Timers.register(window.setInterval(() => update(), 1000));
        return () => window.clearInterval(timer);
    }, []);
    // This stands below the hooks, because React needs them called in the same order on each
    // render.
    if (!user) {
        return null;
    }
    return (
        <Text numberOfLines={1} style={styles.textMicroSupporting}>
            {translate('reportActionCompose.localTime', {user, time})}
        </Text>
    );
}
