import {format, isValid, parse, startOfDay, subYears} from 'date-fns';
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';

/** What is wrong with a date of birth for somebody who must be of a certain age; empty when nothing is. */
export function getAgeRequirementError(date: string, minimumAge: number, maximumAge: number): string {
    const today = startOfDay(new Date());
    const birthday = parse(date, CONST.DATE.FNS_FORMAT_STRING, today);
    if (!isValid(birthday)) {
        return translateLocal('common.error.dateInvalid');
    }
    const latest = subYears(today, minimumAge);
    const earliest = subYears(today, maximumAge);
    if (birthday > latest) {
        return translateLocal('privatePersonalDetails.error.dateShouldBeBefore', {
            dateString: format(latest, CONST.DATE.FNS_FORMAT_STRING),
        });
    }
    if (birthday < earliest) {
        return translateLocal('privatePersonalDetails.error.dateShouldBeAfter', {
            dateString: format(earliest, CONST.DATE.FNS_FORMAT_STRING),
        });
    }
    return '';
}
