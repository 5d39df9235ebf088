import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';

/** What is wrong with the name of a card, a feed or a bank. */
export function getCardNameError(name = '') {
    const {length} = Array.from(name.trim());
    if (length > CONST.STANDARD_LENGTH_LIMIT) {
        return translateLocal('common.error.characterLimitExceedCounter', {length, limit: CONST.STANDARD_LENGTH_LIMIT});
    }
    return length > 0 ? undefined : 'common.error.fieldRequired';
}
