/** What an admin does with the maker's own cards. */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {SPEND_ACTION_CODE} from '@src/libs/actions/people/UserAccountActions/validateActionCode';
import {setWorkspaceInviteMembersDraft} from '@src/libs/actions/workspaces/members/invitation';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {getCardListKey} from '@src/libs/cards/CardUtils';
import {getNewCardKey} from '@src/libs/cards/getNewCardKey';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Card, CardLimitType, CardNameValuePairs, IssueNewCard} from '@src/types/lodex/cards/Card';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {forgetTypedCard} from './forgetTypedCard';
import {GENERIC_ERROR} from './GENERIC_ERROR';
import {withoutDroppedInvitee} from './withoutDroppedInvitee';

const {CARD_LIST, DARUZUZION} = LODEXKEYS;
const {BANK, CARD_TYPE, FREQUENCY_SETTING, STEP} = CONST.TALLIVO_CARD;

const settingsKey = (fundID: number | undefined) => `${DARUZUZION.PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}` as const;
/**
 * Ends the loading as well, so it can serve as the whole `failure` state where no `final` is
 * given.
 */
const failed = () => ({isLoading: false, errors: errorWithMessage(GENERIC_ERROR)});

/** Only older errors go: one that comes while this command waits, stays. */
function whileSettingsWait(fundID: number | undefined) {
    // Runs as soon as the updates are built, apart from the request's own states. Those don't name
    // `errors` unless the command fails, so success can't wipe out an error that another command
    // left meanwhile.
    clearCardSettingsError(fundID);
    return requestStates(settingsKey(fundID), {optimistic: {isLoading: true}, success: {isLoading: false}, failure: failed()});
}

/** A refusal puts the old setting back, with the error on the card. Here too only older errors go. */
function changeSetting(fundID: number, cardID: number, setting: CardNameValuePairs, more: Partial<Card> = {}) {
    clearTallivoCardError(fundID, cardID);
    const key = getCardListKey(fundID, BANK);
    // Each changed setting is marked by name: {cardTitle: 'Fonts'} gives {cardTitle: 'update'}.
    const pendingFields = Object.fromEntries(Object.keys(setting).map((name) => [name, 'update' as const]));
    // The two parts divide the work. The merge carries the values that a refusal must take back,
    // and the states carry the marks and the error, which must not be taken back with them.
    // `final` clears the marks whichever way the command ends.
    return joinUpdates(
        optimisticMerge(key, {[cardID]: {...more, nameValuePairs: {...setting, pendingFields}}}),
        requestStates(key, {
            optimistic: {[cardID]: {pendingAction: 'update', isLoading: true}},
            failure: {[cardID]: failed()},
            final: {[cardID]: {pendingAction: null, isLoading: false}},
        }),
    );
}

/**
 * Kept apart from the pending fields in changeSetting because availableSpend belongs to the card
 * itself and not to its nameValuePairs.
 */
const SPEND_IS_PENDING = {pendingFields: {availableSpend: 'update'}} as const;

/**
 * availableSpend is only for the local card and isn't sent. The caller has to work it out to match
 * the new limit.
 */
export function updateTallivoCardLimit(fundID: number, cardID: number, limit: number, availableSpend: number, isVirtualCard = false) {
    const updates = changeSetting(fundID, cardID, {unapprovedExpenseLimit: limit}, {availableSpend, ...SPEND_IS_PENDING});
    write(WRITE_COMMANDS.UPDATE_TALLIVO_CARD_LIMIT, {cardID, limit, isVirtualCard}, updates);
}

export function updateTallivoCardTitle(fundID: number, cardID: number, cardTitle: string) {
    write(WRITE_COMMANDS.UPDATE_TALLIVO_CARD_TITLE, {cardID, cardTitle}, changeSetting(fundID, cardID, {cardTitle}));
}

/**
 * The spend is marked as pending without a new value, so the old amount stays on show while the
 * command waits.
 */
export function updateTallivoCardLimitType(fundID: number, cardID: number, limitType: CardLimitType) {
    write(WRITE_COMMANDS.UPDATE_TALLIVO_CARD_LIMIT_TYPE, {cardID, limitType}, changeSetting(fundID, cardID, {limitType}, SPEND_IS_PENDING));
}

/**
 * An admin can hold a card of the fund, and it then lies in two lists. The cache is read at the
 * moment of the call, so ask before the card is removed.
 */
const listsHolding = (fundID: number, cardID: number) =>
    ([getCardListKey(fundID, BANK), CARD_LIST] as const).filter((key) => Lodex.getCached(key)?.[cardID]);

/** The card goes at once, and comes back into the lists that held it when the service refuses. */
export function deactivateCard(fundID: number, card: Card) {
    const {cardID} = card;
    // The optimistic null removes the entry, so a refusal has to write the whole card back. An
    // error alone would leave an entry with nothing else in it.
    const updates = listsHolding(fundID, cardID).map((key) =>
        requestStates(key, {optimistic: {[cardID]: null}, failure: {[cardID]: {...card, errors: errorWithMessage(GENERIC_ERROR)}}}),
    );
    write(WRITE_COMMANDS.CARD_DEACTIVATE, {cardID}, joinUpdates(...updates));
}

export function configureTallivoCardsForPolicy(policyID: string, bankAccountID: number | undefined) {
    // Without a bank account nothing is sent and no record is marked as loading. The same holds
    // for an ID of 0.
    if (!bankAccountID) {
        return;
    }
    const fundID = getPolicy(policyID)?.workspaceAccountID;
    // Two records follow one command: the settings take the error, and the metadata says whether
    // it worked. isSuccess starts at false so that an earlier success isn't taken for this one.
    const updates = joinUpdates(
        whileSettingsWait(fundID),
        requestStates(`${DARUZUZION.TALLIVO_CARD_BANK_ACCOUNT_METADATA}${fundID}`, {
            optimistic: {isLoading: true, isSuccess: false},
            success: {isLoading: false, isSuccess: true},
            failure: {isLoading: false, isSuccess: false},
        }),
    );
    write(WRITE_COMMANDS.CONFIGURE_TALLIVO_CARDS_FOR_POLICY, {policyID, bankAccountID}, updates);
}

export function clearCardSettingsError(fundID: number | undefined) {
    void Lodex.merge(settingsKey(fundID), {errors: null});
}

/** A refused deactivation has left its error on the admin's own copy of the card too. */
export function clearTallivoCardError(fundID: number, cardID: number) {
    // Only lists that hold the card are touched. The pending mark goes together with the error.
    for (const key of listsHolding(fundID, cardID)) {
        void Lodex.merge(key, {[cardID]: {pendingAction: null, errors: null}});
    }
}

export function updateSettlementFrequency(fundID: number, settlementFrequency: ValueOf<typeof FREQUENCY_SETTING>) {
    // The date doubles as the setting: null means daily, and a date means monthly. The current
    // time only serves until the service's own date arrives.
    const monthlySettlementDate = settlementFrequency === FREQUENCY_SETTING.DAILY ? null : DateUtils.getDBTime();
    // No error text is handed over, unlike in resolveFraudAlert, and the settings aren't marked as
    // loading.
    write(
        WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_FREQUENCY,
        {workspaceAccountID: fundID, settlementFrequency},
        optimisticMerge(settingsKey(fundID), {monthlySettlementDate}),
    );
}

export function updateSettlementAccount(domainName: string, fundID: number, settlementBankAccountID: number | undefined) {
    if (!settlementBankAccountID) {
        return;
    }
    // The merge holds the account number, and whileSettingsWait adds the loading flag and the
    // error. The number can thus go back while the error stays.
    const updates = joinUpdates(
        optimisticMerge(settingsKey(fundID), {paymentBankAccountID: settlementBankAccountID}),
        whileSettingsWait(fundID),
    );
    write(WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_ACCOUNT, {domainName, settlementBankAccountID}, updates);
}

/** The answer comes in the support chat. */
export function requestTallivoCardLimitIncrease(fundID: number) {
    write(WRITE_COMMANDS.REQUEST_TALLIVO_CARD_LIMIT_INCREASE, {workspaceAccountID: fundID}, whileSettingsWait(fundID));
}

export function toggleContinuousReconciliation(workspaceAccountID: number, isOn: boolean, connection: ConnectionName) {
    // The switch and its connection are stored under separate keys, and both must change with the
    // one command.
    const switchKey = `${DARUZUZION.TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION}${workspaceAccountID}` as const;
    const connectionKey = `${DARUZUZION.TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION}${workspaceAccountID}` as const;
    // Turning it off sends no connection, yet the local record keeps the one that was passed. For
    // a refusal the present values are read from the cache now, before the write changes them.
    // `??` lets a stored false count as a value, and null stands for a key that had none.
    write(
        WRITE_COMMANDS.TOGGLE_CARD_CONTINUOUS_RECONCILIATION,
        {
            workspaceAccountID,
            shouldUseContinuousReconciliation: isOn,
            tallivoCardContinuousReconciliationConnection: isOn ? connection : undefined,
        },
        joinUpdates(
            requestStates(switchKey, {
                optimistic: isOn,
                success: isOn,
                failure: Lodex.getCached(switchKey) ?? null,
            }),
            requestStates(connectionKey, {optimistic: connection, success: connection, failure: Lodex.getCached(connectionKey) ?? null}),
        ),
    );
}

export function selectTallivoCardFeed(fundID: number, policyID: string) {
    void Lodex.set(`${DARUZUZION.LAST_SELECTED_TALLIVO_CARD_FEED}${policyID}`, fundID);
}

export function issueTallivoCard(
    domainAccountID: number,
    policyID: string,
    feedCountry: string,
    validateCode: string,
    data: IssueNewCard['data'],
) {
    // An order without data does nothing, so the caller sees no loading mark either.
    if (!data) {
        return;
    }
    const {assigneeEmail, limit, limitType, cardTitle} = data;
    // Cuts the collection's prefix off the key, which leaves the part that tells this order's
    // record from others.
    const draftID = getNewCardKey(policyID).slice(DARUZUZION.ISSUE_NEW_TALLIVO_CARD.length);
    const parameters = {assigneeEmail, limit, limitType, cardTitle, validateCode, domainAccountID, draftID};
    // Other functions steer by these marks. startIssuingCardTo leaves the record alone while
    // isLoading is set, and prepareIssueNewCardFlow empties it once isSuccessful is true. That
    // flag is reset here so that an earlier success doesn't count for this order.
    const marks = requestStates(getNewCardKey(policyID), {
        optimistic: {isLoading: true, errors: null, isSuccessful: null},
        success: {isLoading: false, isSuccessful: true},
        failure: failed(),
    });
    const updates = joinUpdates(marks, {optimisticData: [SPEND_ACTION_CODE]});
    // The shared parameters go with both commands. Only a physical card sends the feed's country,
    // and any other type sends the workspace instead.
    if (data.cardType === CARD_TYPE.PHYSICAL) {
        write(WRITE_COMMANDS.CREATE_TALLIVO_CARD, {...parameters, feedCountry}, updates);
    } else {
        write(WRITE_COMMANDS.CREATE_ADMIN_ISSUED_VIRTUAL_CARD, {...parameters, policyID}, updates);
    }
}

type FlowChange = Pick<IssueNewCard, 'data' | 'isEditing' | 'isChangeAssigneeDisabled'> & {
    policyID: string;
    step?: IssueNewCard['currentStep'];
};

export function updateIssueNewCardFlow({policyID, step, data, ...flags}: FlowChange) {
    // Has to come before the merge. If the last order became a card, this empties the record
    // first, and the new step is then written to a clean one. The other way round, the step would
    // be lost.
    prepareIssueNewCardFlow(policyID);
    void Lodex.merge(getNewCardKey(policyID), {...flags, currentStep: step, data: withoutDroppedInvitee(data)});
}

/** Begins anew, with a holder who can't be changed. An order that is on its way is waited for instead. */
export function startIssuingCardTo(policyID: string, assigneeEmail: string) {
    if (!Lodex.getCached(getNewCardKey(policyID))?.isLoading) {
        // The typed fields live in a form draft outside this record, so they need clearing
        // separately.
        forgetTypedCard();
        // A set and not a merge, so that choices from an earlier order don't survive beside the
        // new holder.
        void Lodex.set(getNewCardKey(policyID), {currentStep: STEP.CARD_TYPE, data: {assigneeEmail}, isChangeAssigneeDisabled: true});
    }
}

/** What was chosen stays until it has become a card, so that no card is issued twice. The last error does not. */
export function prepareIssueNewCardFlow(policyID: string) {
    // Only a finished order is thrown away. After a refusal, or when the flow was left halfway,
    // the choices remain and just the error is removed.
    if (Lodex.getCached(getNewCardKey(policyID))?.isSuccessful) {
        void Lodex.set(getNewCardKey(policyID), null);
        forgetTypedCard();
    } else {
        clearIssueNewCardError(policyID);
    }
}

export function clearIssueNewCardError(policyID: string) {
    void Lodex.merge(getNewCardKey(policyID), {errors: null});
}

export function setCardholderInviteDraft(email: string, accountID: number | undefined, policyID: string) {
    // Someone whose account isn't known yet is still listed by email, with the default number in
    // place of an ID.
    setWorkspaceInviteMembersDraft(policyID, {[email]: accountID ?? CONST.DEFAULT_NUMBER_ID});
}
