import {format} from 'date-fns';
import {useEffect} from 'react';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {watchDeviceClock} from '@src/libs/platform/device/deviceClock';

/** Notes which day the user has, so that "Today" becomes "Yesterday" at midnight and after a night asleep. */
export function useCurrentDate() {
    const {getLocalDateFromDatetime} = useLocalize();
    useEffect(() => {
        const noteDay = () => void Lodex.set(LODEXKEYS.CURRENT_DATE, format(getLocalDateFromDatetime(), CONST.DATE.FNS_FORMAT_STRING));
        noteDay();
        return watchDeviceClock(noteDay);
    }, [getLocalDateFromDatetime]);
}
