/*
 * Builds the choices that come from the user's own records, and the words for values already
 * chosen. Each function draws on one `FilterContext`, which carries the form beside the records,
 * because categories, tags and tax rates are narrowed to the workspaces chosen there. Stored
 * values stay raw, and names are made for display only. Tax rates are the exception: their rows
 * are names, and two functions translate between those and the keys in the form.
 */
import {groupBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    createCardFeedKey,
    getCardFeedKey,
    getCardFeedNamesWithType,
    getCardFeedsForDisplay,
    getWorkspaceCardFeedKey,
} from '@src/libs/cards/CardFeedUtils';
import type {Translate} from '@src/libs/cards/CardFeedUtils';
import {getCardDescription, listCards} from '@src/libs/cards/CardUtils';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {createOptionList, getSearchOptions, isFamiliar} from '@src/libs/reports/OptionListUtils';
import {getWorkspaceIcon} from '@src/libs/reports/ReportUtils';
import {getTaxRateNameIndex} from '@src/libs/search/SearchQueryUtils';
import type {AutocompleteRecords} from '@src/libs/search/SearchQueryUtils';
import {getActivePolicies, getCleanedTagName, getDecodedCategoryName, getTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {CardList} from '@src/types/lodex/cards/Card';
import {getValues} from './form';
import type {FilterForm} from './form';
import type {FilterOption} from './options';

/** The choices of the filters whose values come from the user's own workspaces, people, chats and cards. */

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = LODEXKEYS.DARUZUZION;
const {CATEGORY_EMPTY_VALUE, TAG_EMPTY_VALUE} = CONST.SEARCH;

/** All that a filter's choices and words depend on. */
export interface FilterContext extends AutocompleteRecords {
    /**
     * Read for the chosen workspaces, and for the values whose names are asked for.
     */
    form: FilterForm;
    login: string;
    translate: Translate;
    localeCompare: (a: string, b: string) => number;
}

/** The names in the chosen workspaces' records; in all of them where those have none. */
function collectNames<Member>(
    form: FilterForm,
    prefix: string,
    members: Record<string, Member | undefined>,
    namesOf: (member: Member) => string[],
) {
    // A name that several workspaces share is offered once, and keys without a record are skipped.
    const collect = (keys: string[]) => [...new Set(keys.flatMap((key) => (members[key] ? namesOf(members[key]) : [])))];
    // With workspace `7` chosen, only the record under the prefix followed by `7` is read. If that
    // gives no names, the lists of all workspaces are used, so the page is not left bare.
    const ofChosen = collect(getValues(form, 'policyID').map((policyID) => `${prefix}${policyID}`));
    return ofChosen.length > 0 ? ofChosen : collect(Object.keys(members));
}

/**
 * The empty value has to be caught first, as it is a marker and not the name of a category.
 */
export const nameCategory = (value: string, {translate}: FilterContext) =>
    value === CATEGORY_EMPTY_VALUE ? translate('search.noCategory') : getDecodedCategoryName(value);

export function getCategoryOptions(context: FilterContext): FilterOption[] {
    const {form, categories = {}, policies} = context;
    // Swapping the prefix in the key leads from a list of categories to its workspace. A workspace
    // that is not known counts as not personal, so its list stays. A list goes as a whole when it
    // is empty or when everything in it is about to be deleted.
    const available = Object.entries(categories).filter(
        ([key, members = {}]) =>
            policies?.[key.replace(POLICY_CATEGORIES, POLICY)]?.type !== CONST.POLICY.TYPE.PERSONAL &&
            Object.values(members).some(({pendingAction}) => pendingAction !== 'delete'),
    );
    const names = collectNames(form, POLICY_CATEGORIES, Object.fromEntries(available), (members) =>
        Object.values(members).map(({name}) => name),
    );
    // The row for "no category" comes first, and categories with an empty name are dropped so that
    // they make no blank rows.
    return [CATEGORY_EMPTY_VALUE, ...names.filter(Boolean)].map((value) => ({value, text: nameCategory(value, context)}));
}

export const nameTag = (value: string, {translate}: FilterContext) =>
    value === TAG_EMPTY_VALUE ? translate('search.noTag') : getCleanedTagName(value);

export function getTagOptions(context: FilterContext): FilterOption[] {
    // A workspace can have several lists of tags; their names are put together into one.
    const names = collectNames(context.form, POLICY_TAGS, context.tags ?? {}, (lists) =>
        getTagLists(lists).flatMap(({tags}) => Object.values(tags).map(({name}) => name)),
    );
    // The set is built with the empty value inside it, so a tag that is stored under that same
    // value gives no second row.
    return [...new Set([TAG_EMPTY_VALUE, ...names])].map((value) => ({value, text: nameTag(value, context)}));
}

/** The keys behind each name: those of the chosen workspaces, if any of them is known. */
function getOfferedTaxRates({form, policies = {}}: FilterContext) {
    // Matches by the ID inside the workspace, not by the key of the record. When none of the
    // chosen ones is known, the rates of all workspaces are offered.
    const chosen = Object.entries(policies).filter(([, policy]) => policy && getValues(form, 'policyID').includes(policy.id));
    return getTaxRateNameIndex(chosen.length > 0 ? Object.fromEntries(chosen) : policies);
}

/** A tax rate is chosen by its name. */
export const getTaxRateOptions = (context: FilterContext): FilterOption[] =>
    [...getOfferedTaxRates(context).keys()].map((name) => ({text: name, value: name}));

/**
 * Looks in all workspaces, not only the chosen ones, so that a key keeps its name after the choice
 * of workspaces changes. If `k1` and `k2` are both called "VAT", the result is one "VAT". A key
 * that nobody knows stands for itself.
 */
export function getChosenTaxRateNames({form, policies}: FilterContext): string[] {
    const index = [...getTaxRateNameIndex(policies)];
    const names = getValues(form, 'taxRate').flatMap((key) => {
        const found = index.filter(([, keys]) => keys.includes(key));
        return found.length > 0 ? found.map(([name]) => name) : [key];
    });
    return [...new Set(names)];
}

/**
 * The way back from names to keys. If "VAT" is `k1` in the chosen workspace and `k2` in another,
 * only `k1` is written; the other workspaces are asked only when the chosen ones lack the name. A
 * name found nowhere is passed on unchanged, which brings an unknown key from
 * `getChosenTaxRateNames` back intact.
 */
export function getTaxKeys(names: string[], context: FilterContext): string[] {
    const [offered, all] = [getOfferedTaxRates(context), getTaxRateNameIndex(context.policies)];
    return [...new Set(names.flatMap((name) => offered.get(name) ?? all.get(name) ?? [name]))];
}

export const getWorkspaceOptions = ({policies, login, localeCompare}: FilterContext): FilterOption[] =>
    getActivePolicies(policies, login)
        .filter(({type}) => type !== CONST.POLICY.TYPE.PERSONAL)
        .map((policy) => ({value: policy.id, text: policy.name, icons: [getWorkspaceIcon({reportID: '', policyID: policy.id}, policy)]}))
        .sort((a, b) => localeCompare(a.text, b.text));

export const namePerson = (accountID: string, {personalDetails}: FilterContext) =>
    defaultDisplayName(personalDetails?.[accountID], accountID, false);

/** The user first, then everybody else by name. */
export function getPeopleOptions(context: FilterContext): FilterOption[] {
    // A number, so that the sort below can subtract: the user's row gives 1 and the others 0, and
    // two others come to 0 and are then compared by name.
    const isUser = ({value}: FilterOption) => Number(value === String(context.currentUserAccountID));
    return Object.values(context.personalDetails ?? {})
        .flatMap((person): FilterOption[] => {
            // Somebody with neither a name nor a login could not be told apart in the list.
            if (!person?.displayName && !person?.login) {
                return [];
            }
            const value = String(person.accountID);
            const text = namePerson(value, context);
            return [
                {
                    value,
                    text,
                    alternateText: formatPhoneNumber(person.login),
                    searchText: person.login,
                    icons: [{id: person.accountID, name: text, source: person.avatar ?? '', type: CONST.ICON_TYPE_AVATAR}],
                },
            ];
        })
        .sort((a, b) => isUser(b) - isUser(a) || context.localeCompare(a.text, b.text));
}

/** The newest first. */
export const getChatOptions = ({personalDetails, reports}: FilterContext): FilterOption[] =>
    getSearchOptions({options: createOptionList(personalDetails, reports), isUsedInChatFinder: false})
        .recentReports.filter(isFamiliar)
        .flatMap(({reportID, text = '', alternateText, icons}) => (reportID ? [{value: reportID, text, alternateText, icons}] : []));

/**
 * The ID of a feed is the value that the `feed` field stores, beside the single cards in `cardID`.
 */
export const getFeedOptions = ({cardFeeds, cardList}: FilterContext): FilterOption[] =>
    Object.values(getCardFeedsForDisplay(cardFeeds, cardList)).map(({id, name}) => ({value: id, text: name}));

/** The chosen feeds, then the chosen cards that belong to none of them. */
export function getCardFilterTitle(form: FilterForm, cards: CardList | undefined, translate: Translate): string {
    const [cardIDs, feedKeys] = [getValues(form, 'cardID'), getValues(form, 'feed')];
    // Uses the same kind of key as the `feed` field, so the groups can be compared with the chosen
    // feeds.
    const byFeed = groupBy(listCards(cards), ({fundID, bank}) => createCardFeedKey(fundID, bank));
    // The same cards once more, by workspace key and then by card ID, for the function that names
    // feeds. `getCardFeedKey` leads from those keys back to the ones in the form.
    const lists = Object.fromEntries(
        Object.entries(byFeed).map(([key, members]) => [
            getWorkspaceCardFeedKey(key),
            Object.fromEntries(members.map((card) => [card.cardID, card])),
        ]),
    );
    const feeds = Object.entries(getCardFeedNamesWithType({workspaceCardFeeds: lists, translate})).flatMap(([key, {name}]) =>
        feedKeys.includes(getCardFeedKey(lists, key) ?? '') ? [name] : [],
    );
    // A card whose feed is chosen is already covered by the feed's name. With feed A chosen, and
    // cards 1 of A and 3 of B, the title is the name of A and then the description of 3.
    const singles = listCards(cards).filter(
        ({cardID, fundID, bank}) => cardIDs.includes(`${cardID}`) && !feedKeys.includes(createCardFeedKey(fundID, bank)),
    );
    // Feeds without any card in the list, and card IDs without a card, are shown as they are, so
    // that a condition still in force does not vanish from the title.
    const unknown = [...feedKeys.filter((key) => !byFeed[key]), ...cardIDs.filter((cardID) => !cards?.[cardID])];
    return [...feeds, ...singles.map((card) => getCardDescription(card)), ...unknown].join(', ');
}
