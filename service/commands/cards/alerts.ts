/*
 * Asks a card's holder about a suspicious charge and acts on the answer. `raiseFraudAlert` marks
 * the card and puts the question in a whisper; `resolveAlert` later finds it by the card's ID,
 * records the answer and lifts the mark. `withdrawFraudAlert` removes the question when the card
 * goes.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {Card} from '@src/types/lodex/cards/Card';
import {allow, noDelegate, refuse} from '../../access';
import type {Books} from '../../books';
import type {Call, Handlers} from '../../Command';
import {fieldsAt, type Fields} from '../../store/records';
import {answerWhispers, askInWhisper, withdrawWhispers} from '../../chats/whispers';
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

/**
 * Matches the question's type and the card's ID, so questions about the holder's other cards stay
 * open.
 */
const isAboutCard =
    ({cardID}: Card) =>
    ({actionName, originalMessage}: Fields) =>
        actionName === ACTIONABLE_CARD_FRAUD_ALERT && fieldsAt(originalMessage).cardID === cardID;

/** Takes back the question about a card that is gone. */
export const withdrawFraudAlert = (books: Books, card: Card) =>
    withdrawWhispers({...books, accountID: card.accountID ?? 0}, isAboutCard(card));

function resolveAlert(call: Call<'cardID' | 'isFraud'>) {
    const card = cardOf(call);
    const isFraud = call.text('isFraud') === 'true';
    // Comes before the change to the card, which is meant only for a card with an open question.
    if (!answerWhispers(call, isAboutCard(card), isFraud ? FRAUD : RECOGNIZED)) {
        refuse('Nothing was asked about this card');
    }
    // Fraud also closes the card; otherwise the spread of `false` adds nothing, and its state
    // stays.
    changeCard(call, card, {fraud: FRAUD_TYPES.NONE, ...(isFraud && {state: STATE.CLOSED})});
}

export const alertHandlers: Handlers = {[WRITE_COMMANDS.RESOLVE_FRAUD_ALERT]: allow(holdsCard(), noDelegate, resolveAlert)};
