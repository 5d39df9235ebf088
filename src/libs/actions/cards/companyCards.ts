/*
 * Assigns, unassigns, imports and edits single company cards. A card stands in its feed's list
 * and, for its holder, in their own list as well; unassigning, importing and clearing errors go
 * through `listsOf` to reach both, while changed settings go to the feed's list alone. Assigning
 * also keeps a flow record for the window, in which each try has its own id, so the outcome of an
 * abandoned try does not show in a later one.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {getAssignment} from '@src/libs/cards/assignSteps';
import {getCardListKey} from '@src/libs/cards/CardUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {buildOptimisticCardAssignedReportAction, getPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {dismissError} from '@src/libs/server/API/dismissError';
import {requestStates} from '@src/libs/server/API/requestStates';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Card} from '@src/types/lodex/cards/Card';
import type {AssignCard} from '@src/types/lodex/cards/CardFeeds';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {GENERIC_ERROR} from './GENERIC_ERROR';
import {withoutDroppedInvitee} from './withoutDroppedInvitee';

const {CARD_LIST, DARUZUZION} = LODEXKEYS;
const {ASSIGN_CARD} = WINDOW_KEYS;

/** The lists in which a card stands: its feed's, and the user's own when they hold it. */
function listsOf(fundID: number, feed: string, cardID: number | string) {
    const feedList = getCardListKey(fundID, feed);
    // Depends on what is cached at the time of the call: a card missing from the user's own list
    // gets no change there, which would otherwise create a fragment of a card.
    return Lodex.getCached(CARD_LIST)?.[cardID] ? ([feedList, CARD_LIST] as const) : ([feedList] as const);
}

/** The workspace owner's chat tells of it. */
export function assignWorkspaceCompanyCard(policyID: string, data: AssignCard['data']) {
    if (!data) {
        return;
    }
    const {bankName = '', encryptedCardNumber = '', cardName = '', email = '', startDate = ''} = data;
    // A login without known personal details still gets a chat entry, under the default account
    // id.
    const action = buildOptimisticCardAssignedReportAction(personalDetailsForLogin(email)?.accountID ?? CONST.DEFAULT_NUMBER_ID);
    // The id of the chat entry is also the id of the assignment, so a refused try can be traced to
    // what it left in the chat.
    const {reportActionID} = action;
    const chat = getPolicyExpenseChat(getPolicy(policyID)?.ownerAccountID, policyID);
    // Read before the updates below put the new id in, because it is the previous try that has to
    // be examined.
    const flow = Lodex.getCached(ASSIGN_CARD);
    // Only a try that ended in errors is dismissed; one that is still running or has succeeded
    // keeps its entry.
    if (chat && flow?.assignmentID && hasErrors(getAssignment(flow))) {
        // The next try ends what the refused one has left in the chat
        dismissError(`${DARUZUZION.REPORT_ACTIONS}${chat.reportID}`, {path: [flow.assignmentID]});
    }
    // Without a chat the empty object adds no updates, and the card is assigned all the same. The
    // outcome is filed under this try's id, so an answer that comes after
    // `clearAssignCardStepAndData` does not reach the new flow.
    const updates = joinUpdates(
        chat
            ? optimisticMerge(
                  `${DARUZUZION.REPORT_ACTIONS}${chat.reportID}`,
                  {[reportActionID]: {...action, reportID: chat.reportID}},
                  {error: GENERIC_ERROR},
              )
            : {},
        requestStates(ASSIGN_CARD, {
            optimistic: {assignmentID: reportActionID, assignments: {[reportActionID]: {isAssigning: true}}},
            success: {assignments: {[reportActionID]: {isAssigned: true, isAssigning: false}}},
            failure: {assignments: {[reportActionID]: {isAssigning: false, errors: errorWithMessage(GENERIC_ERROR)}}},
        }),
    );
    write(
        WRITE_COMMANDS.ASSIGN_COMPANY_CARD,
        {policyID, bankName, encryptedCardNumber, cardName, email, startDate, reportActionID},
        updates,
    );
}

export function unassignWorkspaceCompanyCard(fundID: number, feed: string, {cardID}: Card) {
    // The card stays in its lists, marked for deletion, while the request runs.
    const updates = listsOf(fundID, feed, cardID).map((key) =>
        optimisticMerge(key, {[cardID]: {pendingAction: 'delete'}}, {error: GENERIC_ERROR}),
    );
    write(WRITE_COMMANDS.UNASSIGN_COMPANY_CARD, {cardID}, joinUpdates(...updates));
}

/** Imports a card's transactions now. The result of the last import comes back when this one fails. */
export function updateWorkspaceCompanyCard(fundID: number, cardID: number | string, feed: string) {
    // The result is set to success at once, which hides an earlier failure while the import runs.
    // The loading mark is a separate state that `final` ends, so it needs no entry for success or
    // failure.
    const updates = listsOf(fundID, feed, cardID).flatMap((key) => [
        optimisticMerge(
            key,
            {[cardID]: {lastScrapeResult: CONST.JSON_CODE.SUCCESS}},
            {path: [`${cardID}`], pendingFields: ['lastScrape'], error: GENERIC_ERROR},
        ),
        requestStates(key, {optimistic: {[cardID]: {isLoadingLastUpdated: true}}, final: {[cardID]: {isLoadingLastUpdated: false}}}),
    ]);
    write(WRITE_COMMANDS.UPDATE_COMPANY_CARD, {cardID: Number(cardID)}, joinUpdates(...updates));
}

function changeSetting(fundID: number, feed: string, cardID: number | string, name: string, value: string) {
    // Places the pending mark and the error beside the setting, inside `nameValuePairs`, where
    // `clearCompanyCardErrorField` looks by default.
    const options = {path: [`${cardID}`, 'nameValuePairs'], pendingFields: [name], error: GENERIC_ERROR};
    return optimisticMerge(getCardListKey(fundID, feed), {[cardID]: {nameValuePairs: {[name]: value}}}, options);
}

export function updateCompanyCardName(fundID: number, cardID: number | string, cardName: string, feed: string) {
    // The name is held twice, as the card's title and in a list of custom names by card id. Only
    // the title carries an error text, so a failure is reported once.
    const updates = joinUpdates(
        changeSetting(fundID, feed, cardID, 'cardTitle', cardName),
        optimisticMerge(LODEXKEYS.NVP_TALLIVO_COMPANY_CARDS_CUSTOM_NAMES, {[cardID]: cardName}),
    );
    write(WRITE_COMMANDS.UPDATE_COMPANY_CARD_NAME, {cardID: Number(cardID), cardName}, updates);
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function setCompanyCardExportAccount(
    policyID: string,
    fundID: number,
    cardID: number | string,
    accountKey: ValueOf<typeof CONST.COMPANY_CARDS.EXPORT_CARD_TYPES>,
    account: string,
    feed: string,
) {
    // Sends two entries: for `quickbooks_online_export_account`, the account itself and
    // `quickbooks_online_export_account_policy_id` with the workspace. Only the first is shown in
    // the store ahead of the answer.
    const exportAccountDetails = JSON.stringify({[accountKey]: account, [`${accountKey}_policy_id`]: policyID});
    write(
        WRITE_COMMANDS.SET_CARD_EXPORT_ACCOUNT,
        {cardID: Number(cardID), exportAccountDetails},
        changeSetting(fundID, feed, cardID, accountKey, account),
    );
}

/**
 * `isTopLevel` must match where the error was put: true for `lastScrape`, false for settings such
 * as `cardTitle`.
 */
export function clearCompanyCardErrorField(fundID: number, cardID: number | string, feed: string, field: string, isTopLevel = false) {
    const cleared = {errorFields: {[field]: null}};
    for (const key of listsOf(fundID, feed, cardID)) {
        void Lodex.merge(key, {[cardID]: isTopLevel ? cleared : {nameValuePairs: cleared}});
    }
}

export function setAssignCardStepAndData({data, isEditing, currentStep}: Pick<AssignCard, 'data' | 'isEditing' | 'currentStep'>) {
    // A merge, so the id and outcome of the current assignment stay while the user moves between
    // steps.
    void Lodex.merge(ASSIGN_CARD, {data: withoutDroppedInvitee(data), isEditing, currentStep});
}

export function clearAssignCardStepAndData() {
    // Replaces the record and so drops `assignmentID` too, which cuts the flow off from a request
    // still on its way.
    void Lodex.set(ASSIGN_CARD, {});
}
