import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {Card} from '@src/types/lodex/cards/Card';
import {allow, noDelegate, refuse} from '../../access';
import type {Books} from '../../books';
import type {Call, Handlers} from '../../Command';
import {fieldsAt, type Fields} from '../../store/records';
import {answerWhispers, askInWhisper} from '../../chats/whispers';
import {cardOf, changeCard, holdsCard} from './records';

const {ACTIONABLE_CARD_FRAUD_ALERT} = CONST.REPORT.ACTIONS.TYPE;
const {FRAUD, RECOGNIZED} = CONST.CARD_FRAUD_ALERT_RESOLUTION;
const {FRAUD_TYPES, STATE} = CONST.TALLIVO_CARD;

/** Marks a card, and asks its holder about a charge. */
export function raiseFraudAlert(books: Books, card: Card, triggerMerchant: string, triggerAmount: number) {
    const {cardID, lastFourPAN, accountID = 0} = card;
    const payload = {cardID, maskedCardNumber: `XXXXXXXXXXXX${lastFourPAN}`, triggerMerchant, triggerAmount, currency: CONST.CURRENCY.USD};
    changeCard(books, card, {fraud: FRAUD_TYPES.INDIVIDUAL});
    askInWhisper({...books, accountID}, ACTIONABLE_CARD_FRAUD_ALERT, `Suspicious activity on the card ending in ${lastFourPAN}`, payload);
}

function resolveAlert(call: Call<'cardID' | 'isFraud'>) {
    const card = cardOf(call);
    const isFraud = call.text('isFraud') === 'true';
    const isAboutCard = (entry: Fields) =>
        entry.actionName === ACTIONABLE_CARD_FRAUD_ALERT && fieldsAt(entry.originalMessage).cardID === card.cardID;
    if (!answerWhispers(call, isAboutCard, isFraud ? FRAUD : RECOGNIZED)) {
        refuse('Nothing was asked about this card');
    }
    changeCard(call, card, {fraud: FRAUD_TYPES.NONE, ...(isFraud && {state: STATE.STATE_DEACTIVATED})});
}

export const alertHandlers: Handlers = {[WRITE_COMMANDS.RESOLVE_FRAUD_ALERT]: allow(holdsCard(), noDelegate, resolveAlert)};
