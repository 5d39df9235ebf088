/*
 * Builds the sections of the list under the search field. A blank text gives recent searches and
 * chats; any other gives values that could complete it, an entry that searches for the text itself
 * and, unless the text reads as a query, matching people and chats. The records that supply names
 * are read by a hook of their own and handed in by the caller, and they serve for completing
 * values, for finding chats and for writing out recent queries.
 */
import {useDeferredValue} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {createOptionList, filterAndOrderOptions, getSearchOptions} from '@src/libs/reports/OptionListUtils';
import type {OptionData} from '@src/libs/reports/OptionListUtils';
import {buildSearchQueryJSON, buildUserReadableQueryString, getValueSuggestions} from '@src/libs/search/SearchQueryUtils';
import type {AutocompleteRecords, QueryNames, ValueSuggestion} from '@src/libs/search/SearchQueryUtils';

const {DARUZUZION, DERIVED} = LODEXKEYS;
const {SEARCH_ROUTER_ITEM_TYPE} = CONST.SEARCH;
const MAX_SEARCHES = 5;
/**
 * Counts chats and people together, not each for themselves.
 */
const MAX_CHATS = 20;

/**
 * The type tells which further field an item has: a query to run, a suggestion to fill in, or an
 * option for a person or chat.
 */
export type SuggestionItem = {key: string; text: string} & (
    | {type: typeof SEARCH_ROUTER_ITEM_TYPE.SEARCH; query: string}
    | {type: typeof SEARCH_ROUTER_ITEM_TYPE.AUTOCOMPLETE_SUGGESTION; suggestion: ValueSuggestion}
    | {type: 'option'; option: OptionData}
);

export interface SuggestionSection {
    title?: string;
    items: SuggestionItem[];
}

/** The records by which queries name people, workspaces and chats. */
export function useQueryNames(): QueryNames {
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [policies] = useLodex(DARUZUZION.POLICY);
    const [reports] = useLodex(DARUZUZION.REPORT);
    const [cardList] = useLodex(LODEXKEYS.CARD_LIST);
    const [currentUserAccountID] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.accountID});
    return {personalDetails, policies, reports, cardList, currentUserAccountID};
}

/** People and chats for a text; without one, the newest chats. */
function useChatOptions(text: string, names: QueryNames): OptionData[] {
    const [attributes] = useLodex(DERIVED.REPORT_ATTRIBUTES);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const options = getSearchOptions({options: createOptionList(names.personalDetails, names.reports, attributes?.reports)});
    // A text of spaces only counts as none. People are not offered then.
    if (!text.trim()) {
        return options.recentReports.slice(0, MAX_CHATS);
    }
    const found = filterAndOrderOptions(options, text, countryCode, {sortByReportTypeInSearch: true, preferChatRoomsOverThreads: true});
    // The cut comes after the joining, so chats go before people, and people before somebody to
    // invite: with 20 chats found, neither of the others appears.
    return [...found.recentReports, ...found.personalDetails, ...(found.userToInvite ? [found.userToInvite] : [])].slice(0, MAX_CHATS);
}

/** What the list under the search field offers for a text. */
export function useSearchSuggestions(typedText: string, names: QueryNames): SuggestionSection[] {
    const {translate} = useLocalize();
    // Typing stays quick while the list catches up. Everything below goes by this deferred text,
    // so the sections always belong to the same one, even if the field is already ahead.
    const text = useDeferredValue(typedText);
    const [categories] = useLodex(DARUZUZION.POLICY_CATEGORIES);
    const [tags] = useLodex(DARUZUZION.POLICY_TAGS);
    const [currencies] = useLodex(LODEXKEYS.CURRENCY_LIST, {selector: (list) => Object.keys(list ?? {})});
    const [recentSearches = {}] = useLodex(LODEXKEYS.RECENT_SEARCHES);
    const records: AutocompleteRecords = {...names, categories, tags, currencies};
    const values = getValueSuggestions(text, records);
    // One filter other than a keyword, or one value to suggest, is enough to take the text for a
    // query.
    const isQuery =
        !!buildSearchQueryJSON(text)?.flatFilters.some(({key}) => key !== CONST.SEARCH.SYNTAX_FILTER_KEYS.KEYWORD) || values.length > 0;
    // The hook must run on every render, so a query passes an empty text instead of skipping it.
    // The newest chats that come back are then left out at the end.
    const options = useChatOptions(isQuery ? '' : text, names);

    if (!text.trim()) {
        // The timestamps are compared as text with b first, which puts the latest on top as long
        // as they share one sortable format.
        const searches = Object.entries(recentSearches)
            .sort(([, a], [, b]) => b.timestamp.localeCompare(a.timestamp))
            .flatMap(([key, {query}]): SuggestionItem[] => {
                // A stored query that no longer parses is dropped. The limit is applied
                // afterwards, so it does not use up one of the five places.
                const parsed = buildSearchQueryJSON(query);
                return parsed
                    ? [{key, type: SEARCH_ROUTER_ITEM_TYPE.SEARCH, text: buildUserReadableQueryString(parsed, names), query}]
                    : [];
            });
        // A section without items goes together with its title.
        return [
            {title: translate('search.recentSearches'), items: searches.slice(0, MAX_SEARCHES)},
            {title: translate('search.recentChats'), items: options.map(toItem)},
        ].filter(({items}) => items.length > 0);
    }
    // Shown without the spaces around it, while the query keeps the text as it was typed.
    const find: SuggestionItem = {
        key: 'findItem',
        type: SEARCH_ROUTER_ITEM_TYPE.SEARCH,
        text: translate('search.searchFor', {query: text.trim()}),
        query: text,
    };
    const suggested = values.map((suggestion): SuggestionItem => ({
        key: suggestion.mapKey,
        type: SEARCH_ROUTER_ITEM_TYPE.AUTOCOMPLETE_SUGGESTION,
        text: suggestion.text,
        suggestion,
    }));
    // The first section always holds the search entry, below the suggested values, so only the
    // section of chats can be empty and fall away.
    return [{items: [...suggested, find]}, ...(isQuery ? [] : [{items: options.map(toItem)}])].filter(({items}) => items.length > 0);
}

/**
 * An empty text is passed over like a missing one: with keyForList '' and reportID '12' the key is
 * '12'. The account ID comes last and is made a string.
 */
const toItem = (option: OptionData): SuggestionItem => ({
    key: option.keyForList || option.reportID || option.login || String(option.accountID),
    type: 'option',
    text: option.text ?? '',
    option,
});
