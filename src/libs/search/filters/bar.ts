/*
 * Decides which filters get a button above the results, and in which order. Each candidate is
 * paired with a condition that looks at what the form has set, and the pairs that pass are then
 * checked against the type of search. The feed and the group currency get definitions of their own
 * here, as choices from a list.
 */
import CONST from '@src/constants/CONST';
import {describeFilter} from './describe';
import {isFilterAvailableForType} from './fields';
import {getFormType} from './form';
import {getFeedOptions} from './recordOptions';
import type {FilterContext} from './recordOptions';
import {FILTERS} from './table';
import type {ChoiceFilter, Filter} from './table';

export type BarFilter = ChoiceFilter | Extract<Filter, {base: 'date'}>;

/** Feeds are chosen on the page of cards, but have a button of their own. */
const FEED: ChoiceFilter = {key: 'feed', title: 'search.filters.feed', base: 'many', getOptions: getFeedOptions};

const GROUP_CURRENCY: ChoiceFilter = {
    ...FILTERS.GROUP_CURRENCY,
    base: 'one',
    isSearchable: true,
    getOptions: ({currencies = []}) => currencies.map((code) => ({value: code, text: code})),
};

/** The filters that get a button above the results of a search. */
export function getBarFilters(context: FilterContext): BarFilter[] {
    const {TYPE, GROUP_BY, POSTED, WITHDRAWAL_TYPE, WITHDRAWN, STATUS, HAS, IS, DATE, FROM} = FILTERS;
    const type = getFormType(context.form);
    // Set means that the filter has something to say in words, so a choice with a fallback counts
    // as set even when the form holds nothing.
    const isSet = (filter: Filter) => !!describeFilter(filter, context);
    const isChat = type === CONST.SEARCH.DATA_TYPES.CHAT;
    const buttons: Array<[filter: BarFilter, isShown: boolean]> = [
        [TYPE, true],
        [GROUP_BY, isSet(GROUP_BY)],
        [GROUP_CURRENCY, isSet(GROUP_BY)],
        [FEED, isSet(FEED) && getFeedOptions(context).length > 1],
        [POSTED, isSet(FEED) && isSet(POSTED)],
        [WITHDRAWAL_TYPE, isSet(WITHDRAWAL_TYPE)],
        [WITHDRAWN, isSet(WITHDRAWN)],
        [STATUS, true],
        [HAS, isChat],
        [IS, isChat],
        [DATE, true],
        [FROM, true],
    ];
    // Both tests must pass. For a chat search STATUS is marked as shown, yet it drops out because
    // chats have no status filter.
    return buttons.flatMap(([filter, isShown]) => (isShown && isFilterAvailableForType(filter.key, type) ? [filter] : []));
}
