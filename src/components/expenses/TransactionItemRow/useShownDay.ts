import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {formatDate} from '@src/libs/formats/formatDate';

const {MONTH_DAY_YEAR_ABBR_FORMAT, MONTH_DAY_ABBR_FORMAT} = CONST.DATE;

/** Writes a day, or the one on which a moment falls for the user; the year only where it isn't this one. */
export function useShownDay() {
    const {getLocalDateFromDatetime} = useLocalize();
    const consult = useRule();
    return (created: string) => {
        if (!created) {
            return '';
        }
        const day = getLocalDateFromDatetime(created, DateUtils.isWholeDay(created) ? 'UTC' : undefined);
        const isPastYear = day.getFullYear() < getLocalDateFromDatetime().getFullYear();
        return consult(() => formatDate(day, isPastYear ? MONTH_DAY_YEAR_ABBR_FORMAT : MONTH_DAY_ABBR_FORMAT));
    };
}
