import CONST from '@src/constants/CONST';
import type {Card} from '@src/types/lodex/cards/Card';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {refuse} from '../../../access';
import {isInUse} from '../../../books';
import type {Call} from '../../../Command';
import type {Fields} from '../../../store/records';
import {WRONG_CODE, errorNow} from '../../errors';
import {cardOf} from '../records';

/** The card that a command names, which must be one of the maker's own. */
export function ownCardOf(call: Call<'cardID'>): Card {
    const card = cardOf(call);
    return card.bank === CONST.TALLIVO_CARD.BANK && isInUse(card) ? card : refuse('Not a Tallivo Card in use');
}

/** Uses up the sender's magic code. A wrong one ends the command, with the error where the page shows it. */
export function takeMagicCode({service: {accounts}, accountID, text}: Call<'validateCode'>, show?: (errors: Fields) => LodexUpdate) {
    if (!accounts.takeCode(accounts.loginOf(accountID), text('validateCode'))) {
        refuse({
            jsonCode: CONST.JSON_CODE.INCORRECT_MAGIC_CODE,
            message: 'Incorrect magic code',
            lodexData: show ? [show(errorNow(WRONG_CODE))] : [],
        });
    }
}
