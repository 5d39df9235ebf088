import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';

const limit = CONST.STANDARD_LENGTH_LIMIT;

/** Gives what is wrong with the name of a card, a feed or a bank. */
export function useNameError() {
    const {translate} = useLocalize();
    return (name = '') => {
        const {length} = Array.from(name.trim());
        if (length === 0) {
            return translate('common.error.fieldRequired');
        }
        return length > limit ? translate('common.error.characterLimitExceedCounter', {length, limit}) : undefined;
    };
}
