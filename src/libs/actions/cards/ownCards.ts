/** What a holder does with an own card. */
import Lodex from '@lodex';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {TranslationPath} from '@src/languages/types';
import {CardRevealError} from '@src/libs/actions/people/PersonalDetailsActions/cardHolder';
import {SPEND_ACTION_CODE} from '@src/libs/actions/people/UserAccountActions/validateActionCode';
import Log from '@src/libs/diagnostics/Log';
import {joinUpdates, makeRequestWithSideEffects, optimisticMerge, write} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import type {Card} from '@src/types/lodex/cards/Card';
import {GENERIC_ERROR} from './GENERIC_ERROR';

const {ACCOUNT, CARD_LIST, FORMS} = LODEXKEYS;
const LOADING_FAILURE = 'cardPage.cardDetailsLoadingFailure';

/**
 * The value type admits undefined, so a lookup with an unlisted code has to bring its own
 * fallback, as revealVirtualCardDetails does with LOADING_FAILURE.
 */
const REVEAL_FAILURES: Record<number, TranslationPath | undefined> = {
    [CONST.JSON_CODE.INCORRECT_MAGIC_CODE]: 'validateCodeForm.error.incorrectMagicCode',
    404: 'cardPage.missingPrivateDetails',
    500: 'cardPage.unexpectedError',
};

/** For a refusal that gives no reason. One that does is newer, and shows in its place. */
const failed = () => ({errors: errorWithMessage(GENERIC_ERROR)});

/**
 * Only the account's loading flag has a `final` state. SPEND_ACTION_CODE is given as optimistic
 * data alone, so nothing here puts the code back after a refusal.
 */
const whileCodeIsChecked = () =>
    joinUpdates(requestStates(ACCOUNT, {optimistic: {isLoading: true}, final: {isLoading: false}}), {optimisticData: [SPEND_ACTION_CODE]});

/** Gives the reply with number, date and code, none of which enters the store. A `CardRevealError` says why not. */
export async function revealVirtualCardDetails(cardID: number, validateCode: string) {
    // A request that throws becomes undefined, so it takes the same path below as a reply with a
    // refusing code.
    const reply = await makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.REVEAL_TALLIVO_CARD_DETAILS,
        {cardID, validateCode},
        whileCodeIsChecked(),
    ).catch(() => undefined);
    if (reply?.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        // A 404 finds 'cardPage.missingPrivateDetails'. With no reply at all, Number(undefined) is
        // NaN, which matches no entry, and LOADING_FAILURE is thrown instead.
        throw new CardRevealError(REVEAL_FAILURES[Number(reply?.jsonCode)] ?? LOADING_FAILURE);
    }
    return reply;
}

export async function activatePhysicalTallivoCard(cardLastFourDigits: string, cardID: number) {
    // The states are nested under the card's ID because the key holds the whole list. `failure`
    // brings only the error and leaves it to `final` to end the loading.
    const updates = requestStates(CARD_LIST, {
        optimistic: {[cardID]: {errors: null, isLoading: true}},
        failure: {[cardID]: failed()},
        final: {[cardID]: {isLoading: false}},
    });
    try {
        const reply = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.ACTIVATE_PHYSICAL_TALLIVO_CARD,
            {cardLastFourDigits, cardID},
            updates,
        );
        // The PIN goes under a key of its own and not into the card, where it remains until
        // forgetActivatedCardPin sets it to null. A reply without a PIN leaves that key alone.
        if (typeof reply?.pin === 'string') {
            await Lodex.set(LODEXKEYS.ACTIVATED_CARD_PIN, reply.pin);
        }
    } catch {
        // When the request throws, the error and the end of loading are written by hand, so the
        // card doesn't depend on the states above to stop loading.
        await Lodex.merge(CARD_LIST, {[cardID]: {...failed(), isLoading: false}});
    }
}

export function forgetActivatedCardPin() {
    void Lodex.set(LODEXKEYS.ACTIVATED_CARD_PIN, null);
}

export function prepareVirtualCardFraudReport() {
    void Lodex.set(FORMS.REPORT_VIRTUAL_CARD_FRAUD, null);
}

export function reportVirtualTallivoCardFraud({cardID}: Card, validateCode: string) {
    const form = requestStates(FORMS.REPORT_VIRTUAL_CARD_FRAUD, {
        optimistic: {cardID, isLoading: true, errors: null},
        final: {isLoading: false},
    });
    // A refusal is shown on the card, while the form only loses its loading flag. Old errors are
    // cleared from both at the start.
    const card = requestStates(CARD_LIST, {optimistic: {[cardID]: {errors: null}}, failure: {[cardID]: failed()}});
    write(WRITE_COMMANDS.REPORT_VIRTUAL_TALLIVO_CARD_FRAUD, {cardID, validateCode}, joinUpdates(form, card, whileCodeIsChecked()));
}

/**
 * Unlike a fraud report, this puts the refusal on the form and leaves the card's record as it is.
 * The code is spent here too, but the account isn't marked as loading.
 */
export function requestReplacementTallivoCard(cardID: number, reason: 'damaged' | 'stolen', validateCode: string) {
    const updates = joinUpdates(
        requestStates(FORMS.REPORT_PHYSICAL_CARD_FORM, {
            optimistic: {isLoading: true, errors: null},
            failure: failed(),
            final: {isLoading: false},
        }),
        {optimisticData: [SPEND_ACTION_CODE]},
    );
    write(WRITE_COMMANDS.REQUEST_REPLACEMENT_TALLIVO_CARD, {cardID, reason, validateCode}, updates);
}

/** Answers the chat's question whether a charge was the holder's own. */
export function resolveFraudAlert(
    cardID: number | undefined,
    isFraud: boolean,
    reportID: string | undefined,
    reportActionID: string | undefined,
) {
    // The test is for falsy values, so a card ID of 0 counts as missing too. Nothing is sent or
    // changed in that case.
    if (!cardID || !reportID || !reportActionID) {
        Log.hmmm('[resolveFraudAlert] Missing required parameters');
        return;
    }
    const {FRAUD, RECOGNIZED} = CONST.CARD_FRAUD_ALERT_RESOLUTION;
    // The answer is keyed by the action's ID, so the merge touches that one entry of the chat and
    // only its resolution and pending mark.
    const answer = {[reportActionID]: {originalMessage: {resolution: isFraud ? FRAUD : RECOGNIZED}, pendingAction: 'update' as const}};
    // The chat and action IDs serve to find the local record. The command itself carries only the
    // card and the answer.
    write(
        WRITE_COMMANDS.RESOLVE_FRAUD_ALERT,
        {cardID, isFraud},
        optimisticMerge(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`, answer, {error: GENERIC_ERROR}),
    );
}

export function clearCardRecordErrors(cardID: number) {
    // The list is looked at first, so the call does nothing for a card that has already left it.
    if (Lodex.getCached(CARD_LIST)?.[cardID]) {
        void Lodex.merge(CARD_LIST, {[cardID]: {errors: null}});
    }
}
