/*
 * Turns the text of the field into sections of rows. An empty text gives the open chat or report,
 * recent searches and recent chats. Plain words give the offer to search in what is open, a row to
 * search everywhere, and matching people and chats. A text with filters gives values to complete
 * it and the search row, without chats. All hooks run before these cases part, as their order must
 * not change between renders.
 */
import {useEffect} from 'react';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {searchInServer} from '@src/libs/actions/reports/ReportChatActions';
import {createOptionList, getSearchOptions} from '@src/libs/reports/OptionListUtils';
import type {OptionData, OptionSet} from '@src/libs/reports/OptionListUtils';
import {getReportName, isMoneyRequestReport} from '@src/libs/reports/ReportUtils';
import {filterRouterOptions} from '@src/libs/search/filterRouterOptions';
import {buildSearchQueryJSON, buildUserReadableQueryString, getValueSuggestions} from '@src/libs/search/SearchQueryUtils';
import type {AutocompleteRecords, QueryNames, ValueSuggestion} from '@src/libs/search/SearchQueryUtils';
import {parse} from '@src/libs/SearchParser/autocompleteParser';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {getReportAttributes} from '@src/libs/reports/ReportUtils/store';

const {DARUZUZION} = LODEXKEYS;
const {SEARCH_ROUTER_ITEM_TYPE} = CONST.SEARCH;
const MAX_SEARCHES = 5;
const MAX_RECENT_CHATS = 20;

/**
 * The type tells which further field a row has. The key names the row for React and lets the mark
 * stay with it when rows are added.
 */
export type SuggestionItem = {key: string; text: string} & (
    | {type: typeof SEARCH_ROUTER_ITEM_TYPE.SEARCH; query: string}
    | {type: typeof SEARCH_ROUTER_ITEM_TYPE.AUTOCOMPLETE_SUGGESTION; suggestion: ValueSuggestion}
    | {type: typeof SEARCH_ROUTER_ITEM_TYPE.CONTEXTUAL_SUGGESTION; scope: SearchQueryJSON}
    | {type: 'option'; option: OptionData}
);

export interface SuggestionSection {
    title?: string;
    items: SuggestionItem[];
}

/** The rows of all people and chats. A hook of its own, so that the compiler keeps them from one typed letter to the next. */
function useAllOptions({personalDetails, reports}: QueryNames): OptionSet {
    const consult = useRule();
    // Takes the names but not the text, so typing alone is no reason to build the whole list
    // again.
    return consult(() => getSearchOptions({options: createOptionList(personalDetails, reports, getReportAttributes())}));
}

/** People and chats for a text; without one, the newest chats. */
function useChatOptions(text: string, names: QueryNames): OptionData[] {
    const countryCode = useOwnCountryCode();
    const options = useAllOptions(names);
    useEffect(() => {
        // The service may know chats that the store lacks
        const timer = setTimeout(() => searchInServer(text), CONST.TIMING.SEARCH_OPTION_LIST_DEBOUNCE_TIME);
        // Each new text cancels the request that was waiting, so the service is asked only after a
        // pause in the typing.
        return () => clearTimeout(timer);
    }, [text]);
    const consult = useRule();
    return consult(() => filterRouterOptions(options, text, countryCode));
}

/** The offer to search in what is open: among a report's expenses, or a chat's messages. */
function useContextualItems(reportID: string | undefined, words: string, {reports}: QueryNames): SuggestionItem[] {
    const {translate} = useLocalize();
    const consult = useRule();
    const report = reports?.[`${DARUZUZION.REPORT}${reportID}`];
    const scope =
        report && buildSearchQueryJSON(isMoneyRequestReport(report) ? `type:expense reportID:${reportID}` : `type:chat in:${reportID}`);
    // No open report, or a scope that cannot be parsed, means no offer; the empty section is
    // filtered out later.
    if (!scope) {
        return [];
    }
    const text = translate('search.filters.searchIn', {name: consult(() => getReportName(report)), words});
    return [{key: 'contextual', type: SEARCH_ROUTER_ITEM_TYPE.CONTEXTUAL_SUGGESTION, text, scope}];
}

/** What the list under the search field offers for a text. */
export function useSearchSuggestions(text: string, names: QueryNames, reportID?: string): SuggestionSection[] {
    const {translate} = useLocalize();
    const consult = useRule();
    const [categories] = useLodex(DARUZUZION.POLICY_CATEGORIES);
    const [tags] = useLodex(DARUZUZION.POLICY_TAGS);
    // Only the codes are needed. A list that is not loaded yet counts as empty.
    const [currencies] = useLodex(LODEXKEYS.CURRENCY_LIST, {selector: (list) => Object.keys(list ?? {})});
    const [recentSearches = {}] = useLodex(LODEXKEYS.RECENT_SEARCHES);
    const records: AutocompleteRecords = {...names, categories, tags, currencies};
    const values = consult(() => getValueSuggestions(text, records));
    // Either sign is enough: a value that could be completed, or a filter that the parser has
    // already recognised.
    const isQuery = values.length > 0 || parse(text).ranges.length > 0;
    const contextual = useContextualItems(reportID, text.trim(), names);
    // Filters are not names to look for, so a query is passed on as an empty text. The hook has to
    // be called all the same, though its rows are not used for a query.
    const options = useChatOptions(isQuery ? '' : text, names);

    if (!text.trim()) {
        // Newest first. Stored searches that no longer parse drop out before the list is cut, so
        // they take none of the places: of seven with one unreadable, six remain and five are
        // shown.
        const searches = consult(() =>
            Object.entries(recentSearches)
                .sort(([, a], [, b]) => b.timestamp.localeCompare(a.timestamp))
                .flatMap(([key, {query}]): SuggestionItem[] => {
                    const parsed = buildSearchQueryJSON(query);
                    return parsed
                        ? [{key, type: SEARCH_ROUTER_ITEM_TYPE.SEARCH, text: buildUserReadableQueryString(parsed, names), query}]
                        : [];
                }),
        );
        return [
            {items: contextual},
            {title: translate('search.recentSearches'), items: searches.slice(0, MAX_SEARCHES)},
            {title: translate('search.recentChats'), items: options.slice(0, MAX_RECENT_CHATS).map(toItem)},
        ].filter(({items}) => items.length > 0);
    }
    // SearchField knows this row by its key and submits the current text in place of the query
    // here, so the key must be the same in both places.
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
    // The order is also that of the arrow keys: values to complete come first, then the offer for
    // what is open, then the plain search, and people and chats last.
    return [{items: [...suggested, ...(isQuery ? [] : contextual), find]}, ...(isQuery ? [] : [{items: options.map(toItem)}])].filter(
        ({items}) => items.length > 0,
    );
}

/**
 * The first key that is not empty wins; || also passes over an empty string, which ?? would keep.
 * The constant stands below its users, which is fine because they run only after the module has
 * loaded.
 */
const toItem = (option: OptionData): SuggestionItem => ({
    key: option.keyForList || option.reportID || option.login || String(option.accountID),
    type: 'option',
    text: option.text ?? '',
    option,
});
