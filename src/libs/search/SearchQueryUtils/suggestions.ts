import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getReportName} from '@src/libs/reports/ReportUtils';
import {parse} from '@src/libs/SearchParser/autocompleteParser';
import type {PolicyCategories} from '@src/types/lodex/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/PolicyTag';
import {buildSearchQueryJSON} from './queryJSON';
import {getUserFriendlyKey, getUserFriendlyValue} from './readable';
import type {QueryNames} from './readable';
import {getSubstitutionMapKey} from './substitutions';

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
    mapKey: string;
    autocompleteID?: string;
}

const STATUSES: Partial<Record<string, Record<string, string>>> = {
    [DATA_TYPES.EXPENSE]: STATUS.EXPENSE,
    [DATA_TYPES.EXPENSE_REPORT]: STATUS.EXPENSE_REPORT,
    [DATA_TYPES.INVOICE]: STATUS.INVOICE,
    [DATA_TYPES.TRIP]: STATUS.TRIP,
    [DATA_TYPES.TASK]: STATUS.TASK,
};

/** The statuses that a kind of search knows, as people type them. */
export function getStatusSuggestions(type: string | undefined): string[] {
    const own = type ? STATUSES[type] : undefined;
    const values = own
        ? Object.values(own)
        : [STATUS.EXPENSE, STATUS.INVOICE, STATUS.TRIP, STATUS.TASK].flatMap((group) => Object.values(group));
    return [...new Set<string>(values)].map(getUserFriendlyValue);
}

type Candidate = string | {text: string; id: string};

const FIXED: Partial<Record<string, readonly string[]>> = {
    type: Object.values(DATA_TYPES),
    [SYNTAX_FILTER_KEYS.EXPENSE_TYPE]: Object.values(CONST.SEARCH.TRANSACTION_TYPE),
    [SYNTAX_FILTER_KEYS.WITHDRAWAL_TYPE]: Object.values(CONST.SEARCH.WITHDRAWAL_TYPE),
    [SYNTAX_FILTER_KEYS.ACTION]: Object.values(CONST.SEARCH.ACTION_FILTERS),
    [SYNTAX_FILTER_KEYS.HAS]: Object.values(CONST.SEARCH.HAS_VALUES),
    [SYNTAX_FILTER_KEYS.IS]: Object.values(CONST.SEARCH.IS_VALUES),
    [SYNTAX_FILTER_KEYS.REIMBURSABLE]: Object.values(CONST.SEARCH.BOOLEAN),
    [SYNTAX_FILTER_KEYS.BILLABLE]: Object.values(CONST.SEARCH.BOOLEAN),
    groupBy: [CONST.SEARCH.GROUP_BY.FROM, CONST.SEARCH.GROUP_BY.CARD],
    sortBy: Object.values(CONST.SEARCH.TABLE_COLUMNS),
    sortOrder: Object.values(CONST.SEARCH.SORT_ORDER),
    ...Object.fromEntries(
        ['date', 'submitted', 'approved', 'paid', 'exported', 'posted', 'withdrawn'].map((key) => [
            key,
            Object.values(CONST.SEARCH.DATE_PRESETS),
        ]),
    ),
};
const FIXED_BY_FRIENDLY_KEY = new Map(Object.entries(FIXED).map(([key, values]) => [getUserFriendlyKey(key), values]));

function getCandidates(key: string, type: string | undefined, records: AutocompleteRecords): readonly Candidate[] {
    const {personalDetails = {}, policies = {}, reports = {}, categories = {}, tags = {}, currencies = []} = records;
    if (CONST.USER_VALUED_FILTER_KEYS.includes(key)) {
        return Object.values(personalDetails).flatMap((person) => {
            const text = defaultDisplayName(person ?? undefined, person?.login, false);
            return person && text ? [{text, id: String(person.accountID)}] : [];
        });
    }
    switch (key) {
        case 'status':
            return getStatusSuggestions(type);
        case 'workspace':
            return Object.entries(policies).flatMap(([policyKey, policy]) =>
                policy?.name ? [{text: policy.name, id: policyKey.slice(LODEXKEYS.DARUZUZION.POLICY.length)}] : [],
            );
        case 'in':
            return Object.values(reports).flatMap((report) =>
                report?.type === CONST.REPORT.TYPE.CHAT ? [{text: getReportName(report), id: report.reportID}] : [],
            );
        case 'category':
            return Object.values(categories).flatMap((ofPolicy) => Object.keys(ofPolicy ?? {}));
        case 'tag':
            return Object.values(tags).flatMap((lists) => Object.values(lists ?? {}).flatMap((list) => Object.keys(list?.tags ?? {})));
        case 'currency':
        case 'group-currency':
        case 'purchase-currency':
            return currencies;
        default:
            return FIXED_BY_FRIENDLY_KEY.get(key) ?? [];
    }
}

/** What could come next in the filter that is being typed at the end of a text. */
export function getValueSuggestions(text: string, records: AutocompleteRecords): ValueSuggestion[] {
    const {autocomplete} = parse(text);
    if (!autocomplete) {
        return [];
    }
    const {key, value, otherValues} = autocomplete;
    const typed = value.trim().toLowerCase();
    const taken = new Set(otherValues.map((other) => other.toLowerCase()));
    const found = new Map<string, ValueSuggestion>();
    for (const candidate of getCandidates(key, buildSearchQueryJSON(text)?.type, records)) {
        const {text: name, id} = typeof candidate === 'string' ? {text: getUserFriendlyValue(candidate), id: undefined} : candidate;
        const lowerCased = name.toLowerCase();
        if (name && lowerCased !== typed && lowerCased.includes(typed) && !taken.has(lowerCased) && !found.has(lowerCased)) {
            found.set(lowerCased, {text: name, mapKey: getSubstitutionMapKey(key, name), autocompleteID: id});
        }
    }
    return [...found.values()]
        .sort((a, b) => Number(b.text.toLowerCase().startsWith(typed)) - Number(a.text.toLowerCase().startsWith(typed)))
        .slice(0, LIMIT);
}
