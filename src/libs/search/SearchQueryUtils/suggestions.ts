/*
 * Offers values that could complete the filter at the end of a search text, and finds the IDs
 * behind names typed in full. For the first, the parsed filter key picks a list of candidates,
 * which are matched against the typed part, told apart by ID where names clash, then ranked and
 * cut. For the second, every parsed range is compared with the named things only, so plain values
 * are left alone. Both results use the keys of a SubstitutionMap, under which the query builder
 * later finds the IDs. Nothing is kept between calls except the fixed lists, which are built when
 * the module loads.
 */
import {foldText} from '@commonkit/foldText';
import CONST from '@src/constants/CONST';
import {getCardFeedsForDisplay} from '@src/libs/cards/CardFeedUtils';
import {getCardDescription, isCardExcludedFromFilters, listCards} from '@src/libs/cards/CardUtils';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {getReportName, hasBeenIn} from '@src/libs/reports/ReportUtils';
import {parse} from '@src/libs/SearchParser/autocompleteParser';
import {getDatePresets} from '@src/libs/search/filters/options';
import {DATE_KEYS} from '@src/libs/SearchParser/keys';
import {getActivePolicies, getCleanedTagName, getTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import {buildSearchQueryJSON} from './queryJSON';
import {getPeopleNames, getTaxRateNameIndex, getUserFriendlyKey, getUserFriendlyValue} from './readable';
import type {QueryNames} from './readable';
import {getSubstitutionMapKey} from './substitutions';
import type {SubstitutionMap} from './substitutions';

const {DATA_TYPES, STATUS, SYNTAX_FILTER_KEYS} = CONST.SEARCH;
const LIMIT = 10;

export interface AutocompleteRecords extends QueryNames {
    categories?: Record<string, PolicyCategories | undefined>;
    tags?: Record<string, PolicyTagLists | undefined>;
    currencies?: readonly string[];
}

/** A value for the filter that is being typed. One that is a name carries what it stands for. */
export interface ValueSuggestion {
    text: string;
    /**
     * Filter key and shown name joined by a colon, such as in:Team, which is the form of the keys
     * in a SubstitutionMap.
     */
    mapKey: string;
    /**
     * Undefined for a plain value, which stands for itself in the query.
     */
    autocompleteID?: string | string[];
    /** A person's login. */
    alternateText?: string;
}

/**
 * A type without an entry here gets the merged list in getStatusSuggestions.
 */
const STATUSES: Partial<Record<string, Record<string, string>>> = {
    [DATA_TYPES.EXPENSE]: STATUS.EXPENSE,
    [DATA_TYPES.EXPENSE_REPORT]: STATUS.EXPENSE_REPORT,
    [DATA_TYPES.INVOICE]: STATUS.INVOICE,
    [DATA_TYPES.TRIP]: STATUS.TRIP,
    [DATA_TYPES.TASK]: STATUS.TASK,
};

/** The statuses that a kind of search knows, as people type them. */
function getStatusSuggestions(type: string | undefined): string[] {
    const own = type ? STATUSES[type] : undefined;
    const values = own
        ? Object.values(own)
        : [STATUS.EXPENSE, STATUS.INVOICE, STATUS.TRIP, STATUS.TASK].flatMap((group) => Object.values(group));
    // A status that stands in several groups is listed once, at the place where it first appears.
    return [...new Set<string>(values)].map(getUserFriendlyValue);
}

/**
 * A possible value before it is matched. The login lets a person be found by more than the name.
 */
interface Candidate {
    text: string;
    id?: string | string[];
    login?: string;
}

/**
 * Keys and values are the internal ones here. The keys are reworded in the map below, the values
 * only when getCandidates hands them out.
 */
const FIXED: Partial<Record<string, readonly string[]>> = {
    type: Object.values(DATA_TYPES),
    [SYNTAX_FILTER_KEYS.EXPENSE_TYPE]: Object.values(CONST.SEARCH.TRANSACTION_TYPE),
    [SYNTAX_FILTER_KEYS.WITHDRAWAL_TYPE]: Object.values(CONST.SEARCH.WITHDRAWAL_TYPE),
    [SYNTAX_FILTER_KEYS.ACTION]: Object.values(CONST.SEARCH.ACTION_FILTERS),
    [SYNTAX_FILTER_KEYS.HAS]: Object.values(CONST.SEARCH.HAS_VALUES),
    [SYNTAX_FILTER_KEYS.IS]: Object.values(CONST.SEARCH.IS_VALUES),
    [SYNTAX_FILTER_KEYS.REIMBURSABLE]: Object.values(CONST.SEARCH.BOOLEAN),
    [SYNTAX_FILTER_KEYS.BILLABLE]: Object.values(CONST.SEARCH.BOOLEAN),
    groupBy: Object.values(CONST.SEARCH.GROUP_BY),
    sortBy: Object.values(CONST.SEARCH.TABLE_COLUMNS),
    sortOrder: Object.values(CONST.SEARCH.SORT_ORDER),
    ...Object.fromEntries([...DATE_KEYS].map((key) => [key, getDatePresets(key, true)])),
};
/**
 * getCandidates looks a filter up by the key as it is typed, which can differ from the internal
 * key in FIXED.
 */
const FIXED_BY_FRIENDLY_KEY = new Map(Object.entries(FIXED).map(([key, values]) => [getUserFriendlyKey(key), values]));

/** The things that a filter takes by their IDs, each under its name. */
function getNamed(key: string, names: QueryNames): Candidate[] {
    const {personalDetails = {}, policies = {}, reports = {}, cardList, cardFeeds, currentUserAccountID = 0} = names;
    if (CONST.USER_VALUED_FILTER_KEYS.includes(key)) {
        return [...getPeopleNames(personalDetails)].map(([id, text]) => ({text, id, login: personalDetails[id]?.login}));
    }
    switch (key) {
        case 'workspace':
            return getActivePolicies(policies, personalDetails[currentUserAccountID]?.login ?? '').map(({name, id}) => ({text: name, id}));
        case 'in':
            // The name is worked out only for chats that pass both tests; empty entries and other
            // kinds of report give nothing.
            return Object.values(reports).flatMap((report) =>
                report?.type === CONST.REPORT.TYPE.CHAT && hasBeenIn(report) ? [{text: getReportName(report), id: report.reportID}] : [],
            );
        case 'tax-rate':
            return [...getTaxRateNameIndex(policies)].map(([text, id]) => ({text, id}));
        case 'card':
            return listCards(cardList).flatMap((card) =>
                isCardExcludedFromFilters(card) ? [] : [{text: getCardDescription(card), id: `${card.cardID}`}],
            );
        case 'feed':
            return Object.values(getCardFeedsForDisplay(cardFeeds, cardList)).map(({name, id}) => ({text: name, id}));
        default:
            return [];
    }
}

/**
 * Returns the whole choice for a key, still unmatched and possibly with repeats. Keys without a
 * case of their own try the fixed lists, then getNamed, which gives an empty list for a key it
 * does not know.
 */
function getCandidates(key: string, type: string | undefined, records: AutocompleteRecords): Candidate[] {
    const {categories = {}, tags = {}, currencies = []} = records;
    const plain = (texts: readonly string[]) => texts.map((text) => ({text}));
    const fixed = FIXED_BY_FRIENDLY_KEY.get(key);
    switch (key) {
        case 'status':
            return plain(getStatusSuggestions(type));
        case 'category':
            // Two workspaces may both have Travel. The repeat is dropped in getValueSuggestions,
            // where two values without an ID count as the same.
            return plain(Object.values(categories).flatMap((ofPolicy) => Object.keys(ofPolicy ?? {})));
        case 'tag':
            // The raw tag stays as the ID because the cleaned name that is shown may differ from
            // what the query must hold.
            return Object.values(tags)
                .flatMap((lists) => getTagLists(lists).flatMap((list) => Object.keys(list.tags)))
                .map((id) => ({text: getCleanedTagName(id), id}));
        case 'currency':
        case 'group-currency':
        case 'purchase-currency':
            return plain(currencies);
        default:
            return fixed ? plain(fixed.map(getUserFriendlyValue)) : getNamed(key, records);
    }
}

/** What could come next in the filter that is being typed at the end of a text. */
export function getValueSuggestions(text: string, records: AutocompleteRecords): ValueSuggestion[] {
    const {autocomplete, ranges} = parse(text);
    if (!autocomplete) {
        return [];
    }
    const {key, value, otherValues} = autocomplete;
    const typed = foldText(value.trim());
    // Values that the filter already lists are not offered a second time, however they are
    // capitalised.
    const taken = new Set(otherValues.map(foldText));
    // As long as no type is typed, every kind of search may still follow
    const type = ranges.some((range) => range.key === 'type') ? buildSearchQueryJSON(text)?.type : undefined;
    // Keyed by folded name to catch repeats. The map also keeps the order of the candidates, which
    // the sort below preserves among equals.
    const found = new Map<string, ValueSuggestion>();
    for (const {text: own, id, login = ''} of getCandidates(key, type, records)) {
        const namesake = found.get(foldText(own));
        // A second thing with the same name but another ID gets that ID added, so a further Team
        // with ID 7 becomes "Team (7)" and has its own mapKey. With the same ID the name stays as
        // it is, and the check for repeats drops it.
        const name = namesake && String(namesake.autocompleteID) !== String(id) ? `${own} (${String(id)})` : own;
        const folded = foldText(name);
        const isMatch = folded.includes(typed) || foldText(login).startsWith(typed);
        // A plain value typed in full has nothing left to complete, but one with an ID is still
        // offered, as choosing it settles which thing is meant. While nothing is typed, every
        // candidate with a name matches.
        if (own && isMatch && (!!id || folded !== typed) && !taken.has(folded) && !found.has(folded)) {
            const shownLogin = formatPhoneNumber(login);
            const alternateText = name.includes(shownLogin) ? undefined : shownLogin;
            found.set(folded, {text: name, mapKey: getSubstitutionMapKey(key, name), autocompleteID: id, alternateText});
        }
    }
    // Names that begin with the typed text go first: for "ca", Car comes before Scarf. The cut
    // must follow the sort, or a good match late in the list would be lost.
    return [...found]
        .sort(([a], [b]) => Number(b.startsWith(typed)) - Number(a.startsWith(typed)))
        .slice(0, LIMIT)
        .map(([, suggestion]) => suggestion);
}

/** A name that was typed in full means its thing as well as one that was chosen. People have a chat and their expenses under one name. */
export function findTypedNames(text: string, names: QueryNames): SubstitutionMap {
    const found = parse(text).ranges.flatMap(({key, value}) => {
        // Only the whole name counts here, not a part of it. All namesakes are gathered, so if two
        // people are called Ana with IDs 2 and 5, from:Ana comes to stand for both.
        const ids = getNamed(key, names).flatMap((candidate) => (foldText(candidate.text) === foldText(value) ? (candidate.id ?? []) : []));
        // The word for the user stays as written, even if somebody goes by that name. The key
        // holds the value as typed, since the later lookup uses the typed form too.
        return ids.length > 0 && value !== CONST.SEARCH.ME ? [[getSubstitutionMapKey(key, value), ids] as const] : [];
    });
    return Object.fromEntries(found);
}
