/*
 * Turns a next step into HTML. A step with a `messageKey` is translated, with its actor and its
 * time passed as parameters; one without goes to parseMessage, which adds the same outer element
 * itself. Names are escaped before they enter the translation, since the result is markup.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {
    getCurrentUserAccountID,
    getDetailsOfAccount,
    getDisplayNameForParticipant,
    getNextApproverAccountID,
    hasClosedAccount,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportNextStep} from '@src/types/lodex/reports/ReportNextStep';
import {parseMessage} from './parseMessage';

const {ACTOR_TYPE, ETA_TYPE, MESSAGE_KEY} = CONST.NEXT_STEP;

/**
 * An empty display name is passed over as well, so the login stands in for it.
 */
const getName = (accountID: number | undefined) => getDisplayNameForParticipant({accountID}) || getDetailsOfAccount(accountID)?.login;

/** @public */
export function getNextApproverDisplayName(report: Report | undefined, isUnapprove = false): string | undefined {
    return getName(getNextApproverAccountID(report, isUnapprove));
}

/** An admin does in the place of somebody who has closed their account what would wait for them for good. */
function describeActor({actorAccountID: accountID, messageKey}: ReportNextStep) {
    // Automatic submission waits for no action, so its step goes on naming the owner even when
    // that account is closed.
    const isGone = hasClosedAccount(accountID ?? undefined) && messageKey !== MESSAGE_KEY.WAITING_FOR_AUTOMATIC_SUBMIT;
    // A missing actor, such as the null that buildOptimisticNextStep writes, reads as an
    // unspecified admin.
    if (!accountID || isGone) {
        return {actorType: ACTOR_TYPE.UNSPECIFIED_ADMIN};
    }
    return accountID === getCurrentUserAccountID()
        ? {actorType: ACTOR_TYPE.CURRENT_USER}
        : {actorType: ACTOR_TYPE.OTHER_USER, actor: escapeText(getName(accountID))};
}

function describeEta(eta: ReportNextStep['eta']) {
    // A key wins over a date. The optimistic form holds both fields with the unused one null,
    // which these truthiness checks skip.
    if (eta?.etaKey) {
        return {etaType: ETA_TYPE.KEY, eta: translateLocal(`nextStep.eta.${eta.etaKey}`)};
    }
    return eta?.dateTime ? {etaType: ETA_TYPE.DATE_TIME, eta: DateUtils.formatWithUTCTimeZone(eta.dateTime, 'MMMM d')} : {};
}

/** A next step of either form as the reader sees it: one line of HTML in the reader's language. */
export function getNextStepHtml(nextStep: ReportNextStep = {}): string {
    const {message, messageKey, eta} = nextStep;
    if (!messageKey) {
        return parseMessage(message);
    }
    const html =
        messageKey === MESSAGE_KEY.NO_FURTHER_ACTION
            ? translateLocal('nextStep.message.noFurtherAction')
            : translateLocal(`nextStep.message.${messageKey}`, {...describeActor(nextStep), ...describeEta(eta)});
    return `<next-step>${html}</next-step>`;
}
