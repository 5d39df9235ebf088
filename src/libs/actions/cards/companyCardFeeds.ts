/*
 * Keeps the company card feeds of a workspace in step with the service. Feed settings live in one
 * record per fund, found through `feedsKey`, and the selected feed is stored separately for each
 * policy. The changing actions describe what the store shows at once and what it holds after
 * success or failure, then hand that to `write` with the command. Adding a feed starts with
 * `startAddNewCardFlow`, gathers steps and data in a flow record of its own, and ends in
 * `addNewCompanyCardsFeed`.
 */
import Lodex from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {buildNewFeedKey, getCardListKey, isFileBasedFeed} from '@src/libs/cards/CardUtils';
import {joinUpdates, optimisticMerge, read, write} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';
import {getAuthToken} from '@src/libs/server/Network/NetworkStore';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {AddNewCompanyCardFeed, CardFeeds, CompanyCardFeedData, StatementPeriodEndDay} from '@src/types/lodex/cards/CardFeeds';
import {GENERIC_ERROR} from './GENERIC_ERROR';

const {ADD_NEW_COMPANY_CARD, CARD_LIST, DARUZUZION, FORMS} = LODEXKEYS;

/**
 * The named closing choices without the day numbers, which the functions below take as a separate
 * argument.
 */
export type CloseChoice = Exclude<StatementPeriodEndDay, number>;

const feedsKey = (fundID: number | undefined) => `${DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER}${fundID}` as const;
const selectedKey = (policyID: string) => `${DARUZUZION.LAST_SELECTED_FEED}${policyID}` as const;
/**
 * Nests a change under the feed's own name, so that merging it leaves the other feeds of the fund
 * alone.
 */
const onFeed = <Change>(feed: string, change: Change) => ({settings: {companyCards: {[feed]: change}}});
/**
 * Has to follow the same nesting as `onFeed`, since pending fields and errors are placed by this
 * path and `clearErrorField` looks for them there.
 */
const pathOf = (feed: string) => ['settings', 'companyCards', feed];
const whileLoading = (fundID: number) => requestStates(feedsKey(fundID), {optimistic: {isLoading: true}, final: {isLoading: false}});

export function openPolicyCompanyCardsPage(policyID: string, fundID: number) {
    read(READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_PAGE, {policyID}, whileLoading(fundID));
}

/**
 * Sets no loading mark, unlike the reads before and after it.
 */
export function openPolicyCompanyCardsFeed(domainAccountID: number, policyID: string, feed: string) {
    read(READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_FEED, {domainAccountID, policyID, feed});
}

export function openAssignFeedCardPage(policyID: string, feed: string, fundID: number) {
    read(READ_COMMANDS.OPEN_ASSIGN_FEED_CARD_PAGE, {policyID, feed}, whileLoading(fundID));
}

export function openPolicyAddCardFeedPage(policyID: string | undefined) {
    if (policyID) {
        write(WRITE_COMMANDS.OPEN_POLICY_ADD_CARD_FEED_PAGE, {policyID});
    }
}

export function selectCompanyCardFeed(feed: string, policyID: string) {
    void Lodex.set(selectedKey(policyID), feed);
}

/** Asks a card programme for a feed of files. It is the selected one at once. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function addNewCompanyCardsFeed(
    policyID: string | undefined,
    feedType: string,
    feedDetails: Record<string, string>,
    feeds: CardFeeds | undefined,
    statementPeriodEnd?: CloseChoice,
    statementPeriodEndDay?: number,
    previousFeed?: string,
) {
    // Comes before the first store change, so a call without a token or policy leaves no pending
    // feed behind.
    if (!getAuthToken() || !policyID) {
        return;
    }
    const fundID = getPolicy(policyID)?.workspaceAccountID;
    // Only older errors go: one that comes while this request waits, stays
    clearFeedRequestError(fundID);
    // The existing feeds decide the key: with `vcf` already present, another `vcf` becomes `vcf1`.
    // An outdated `feeds` argument could therefore lead to a key that is already in use.
    const feed = buildNewFeedKey(feedType, feeds);
    // Flattens the fields into one text: `{bankID: '7', companyID: '8'}` becomes `bankID: 7,
    // companyID: 8`.
    const details = Object.entries(feedDetails)
        .map(([name, value]) => `${name}: ${value}`)
        .join(', ');
    // The new feed shows as pending before the answer. A failure takes its entry out again, so the
    // error goes on the fund's record, where it outlives the entry. The draft is emptied on
    // success alone, which lets a refused user go on from what they typed.
    const updates = joinUpdates(
        // Another window may get the answer, and this one may show another feed by then
        requestStates(selectedKey(policyID), {optimistic: feed, failure: previousFeed ?? null}),
        requestStates(feedsKey(fundID), {
            optimistic: {
                isLoading: true,
                ...onFeed(feed, {pending: true, statementPeriodEndDay: statementPeriodEndDay ?? statementPeriodEnd ?? null, errors: null}),
            },
            failure: {...onFeed(feed, null), errors: errorWithMessage(GENERIC_ERROR)},
            final: {isLoading: false},
        }),
        requestStates(FORMS.ADD_NEW_CARD_FEED_FORM_DRAFT, {success: null}),
    );
    // `feedType` carries the built key, such as `vcf1`, so the service and the pending entry use
    // the same name. The two closing values travel separately, although the store holds just one
    // of them.
    write(
        WRITE_COMMANDS.REQUEST_FEED_SETUP,
        {policyID, feedType: feed, feedDetails: details, statementPeriodEnd, statementPeriodEndDay},
        updates,
    );
}

/**
 * The name and its pending mark stand in different branches: the name under
 * `companyCardNicknames`, the mark on the feed's entry in `companyCards`.
 */
export function setWorkspaceCompanyCardFeedName(policyID: string, domainAccountID: number, bankName: string, userDefinedName: string) {
    const change = {
        settings: {companyCardNicknames: {[bankName]: userDefinedName}, companyCards: {[bankName]: {pendingAction: 'update' as const}}},
    };
    write(
        WRITE_COMMANDS.SET_COMPANY_CARD_FEED_NAME,
        {policyID, domainAccountID, bankName, userDefinedName},
        optimisticMerge(feedsKey(domainAccountID), change, {error: GENERIC_ERROR}),
    );
}

export function setWorkspaceCompanyCardTransactionLiability(
    fundID: number,
    policyID: string,
    bankName: string,
    liabilityType: CompanyCardFeedData['liabilityType'],
) {
    // Naming the pending field ties a failure to this setting, so `clearErrorField` needs
    // `liabilityType` to dismiss it.
    const updates = optimisticMerge(feedsKey(fundID), onFeed(bankName, {liabilityType}), {
        path: pathOf(bankName),
        pendingFields: ['liabilityType'],
        error: GENERIC_ERROR,
    });
    write(WRITE_COMMANDS.SET_COMPANY_CARD_TRANSACTION_LIABILITY, {policyID, bankName, liabilityType}, updates);
}

/** A custom day wins over a named one. */
export function setFeedStatementPeriodEndDay(
    policyID: string,
    bankName: string,
    domainAccountID: number,
    statementPeriodEnd?: CloseChoice,
    statementPeriodEndDay?: number,
) {
    // `CUSTOM_DAY_OF_MONTH` with 15 stores 15, `LAST_DAY_OF_MONTH` alone stores that name, and
    // neither stores null.
    const updates = optimisticMerge(
        feedsKey(domainAccountID),
        onFeed(bankName, {statementPeriodEndDay: statementPeriodEndDay ?? statementPeriodEnd ?? null}),
        {
            path: pathOf(bankName),
            pendingFields: ['statementPeriodEndDay'],
            error: GENERIC_ERROR,
        },
    );
    write(
        WRITE_COMMANDS.SET_FEED_STATEMENT_PERIOD_END_DAY,
        {policyID, bankName, domainAccountID, statementPeriodEnd, statementPeriodEndDay},
        updates,
    );
}

export function deleteWorkspaceCompanyCardFeed(
    policyID: string,
    domainAccountID: number,
    bankName: string,
    cardIDs: readonly string[],
    nextFeed?: string,
) {
    // Used for two lists, the feed's and the user's own. Both keep their cards, marked for
    // deletion, until the service agrees; a failure just takes the marks off.
    const marks = (key: typeof CARD_LIST | ReturnType<typeof getCardListKey>) => {
        // Of the user's own list only the cards that stand in it: a mark alone would make up a card.
        const known = cardIDs.filter((cardID) => Lodex.getCached(key)?.[cardID]);
        const mark = (pendingAction: 'delete' | null) => Object.fromEntries(known.map((cardID) => [cardID, {pendingAction}]));
        return requestStates(key, {
            optimistic: mark('delete'),
            success: Object.fromEntries(known.map((cardID) => [cardID, null])),
            failure: mark(null),
        });
    };
    const gone = {[bankName]: null};
    // Nicknames and bank login details go only on success, so a refusal has nothing to restore
    // there. For a file-based feed the spread of `false` adds nothing, and `oAuthAccountDetails`
    // is left alone.
    const updates = joinUpdates(
        optimisticMerge(feedsKey(domainAccountID), onFeed(bankName, {pendingAction: 'delete' as const}), {error: GENERIC_ERROR}),
        requestStates(feedsKey(domainAccountID), {
            success: {settings: {companyCardNicknames: gone, ...(!isFileBasedFeed(bankName) && {oAuthAccountDetails: gone})}},
        }),
        marks(getCardListKey(domainAccountID, bankName)),
        marks(CARD_LIST),
        requestStates(selectedKey(policyID), {optimistic: nextFeed ?? null}),
    );
    write(WRITE_COMMANDS.DELETE_COMPANY_CARD_FEED, {domainAccountID, policyID, bankName}, updates);
}

/** Without a field, the error of the feed itself. */
export function clearErrorField(feed: string, fundID: number, field?: string) {
    void Lodex.merge(feedsKey(fundID), onFeed(feed, field ? {errorFields: {[field]: null}} : {errors: null}));
}

/**
 * Clears the error on the fund's record, where a failed feed request puts it, and not one on a
 * single feed.
 */
export function clearFeedRequestError(fundID: number | undefined) {
    void Lodex.merge(feedsKey(fundID), {errors: null});
}

export function setAddNewCompanyCardStepAndData({
    data,
    isEditing,
    step,
}: Pick<AddNewCompanyCardFeed, 'data' | 'isEditing'> & {step?: AddNewCompanyCardFeed['currentStep']}) {
    // A merge, so what earlier steps gathered stays, while the error of the last try goes.
    void Lodex.merge(ADD_NEW_COMPANY_CARD, {data, isEditing, currentStep: step, errors: null});
}

export function clearAddNewCardFlow() {
    // Replaces the whole record, because a merge would leave the old data in it.
    void Lodex.set(ADD_NEW_COMPANY_CARD, {currentStep: null, data: {}});
}

/** Begins anew, but keeps what was typed for a request that was refused. */
export function startAddNewCardFlow(policyID: string) {
    clearAddNewCardFlow();
    // An error on the fund's record is the sign of a refused request. It must still be there when
    // this runs: once `clearFeedRequestError` has removed it, the draft is cleared as for a fresh
    // start.
    if (!Lodex.getCached(feedsKey(getPolicy(policyID)?.workspaceAccountID))?.errors) {
        clearDraftValues(FORMS.ADD_NEW_CARD_FEED_FORM);
    }
}
