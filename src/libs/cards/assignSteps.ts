import CONST from '@src/constants/CONST';
import type {AssignCard} from '@src/types/lodex/cards/CardFeeds';
import {buildCardNameForAssignee, getPlaidInstitutionId, isSingleUnassignedCard} from './CardUtils';

const {STEP} = CONST.COMPANY_CARD;

export type AssignData = NonNullable<AssignCard['data']>;

/** What is known once the holder is. The only card that is left needs no choosing. */
export function getDataForAssignee(email: string, unassigned: Record<string, string>): AssignData {
    const [cardNumber, encryptedCardNumber] = (isSingleUnassignedCard(unassigned) && Object.entries(unassigned)[0]) || [];
    return {email, cardName: buildCardNameForAssignee(email), ...(cardNumber && {cardNumber, encryptedCardNumber})};
}

/** The first question that has no answer yet. An empty start date is one: from the beginning. */
export function getOpenStep({email, encryptedCardNumber, startDate}: AssignData = {}) {
    if (!email) {
        return STEP.ASSIGNEE;
    }
    if (!encryptedCardNumber) {
        return STEP.CARD;
    }
    return startDate === undefined ? STEP.TRANSACTION_START_DATE : STEP.CONFIRMATION;
}

/** How the command that this flow has sent stands. */
export const getAssignment = (flow: AssignCard | undefined) => flow?.assignments?.[flow.assignmentID ?? ''];

/** Where a feed's sign-in is renewed. */
export const getConnectionStep = (feed: string | undefined) => (getPlaidInstitutionId(feed) ? STEP.PLAID_CONNECTION : STEP.BANK_CONNECTION);
