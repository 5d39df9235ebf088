import {countBy, uniq} from 'es-toolkit';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getCardFeedsForDisplay} from '@src/libs/cards/CardFeedUtils';
import type {AllCardFeeds} from '@src/libs/cards/CardFeedUtils';
import {getCardDescription} from '@src/libs/cards/CardUtils';
import {convertToFrontendAmountAsInteger} from '@src/libs/formats/CurrencyUtils';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getReportName} from '@src/libs/reports/ReportUtils';
import {AMOUNT_KEYS, FRIENDLY_KEYS} from '@src/libs/SearchParser/keys';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import type {CardList} from '@src/types/lodex/cards/Card';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {SearchFilterEntry, SearchQueryJSON} from '@src/types/lodex/Search';
import {getSubstitutionMapKey} from './substitutions';
import type {SubstitutionMap} from './substitutions';
import {buildFilterValuesString} from './values';

const {SYNTAX_FILTER_KEYS, SYNTAX_OPERATORS, ME} = CONST.SEARCH;
const {REPORT, POLICY} = LODEXKEYS.DARUZUZION;

/** The records that give IDs their names. */
export interface QueryNames {
    personalDetails?: PersonalDetailsList;
    reports?: Record<string, Report | undefined>;
    policies?: Record<string, Policy | undefined>;
    cardList?: CardList;
    cardFeeds?: AllCardFeeds;
    currentUserAccountID?: number;
}

const FRIENDLY_VALUES: Record<string, string | undefined> = CONST.SEARCH.SEARCH_USER_FRIENDLY_VALUES_MAP;

export const getUserFriendlyValue = (value: string) => FRIENDLY_VALUES[value] ?? value;

/** A filter by the name that people type. */
export const getUserFriendlyKey = (key: string) => FRIENDLY_KEYS.get(key) ?? key;

/** The keys of the tax rates that carry each name. */
export function getTaxRateNameIndex(policies: QueryNames['policies']): Map<string, string[]> {
    const index = new Map<string, string[]>();
    for (const [key, {name}] of Object.values(policies ?? {}).flatMap((policy) => Object.entries(policy?.taxRates?.taxes ?? {}))) {
        index.set(name, [...new Set([...(index.get(name) ?? []), key])]);
    }
    return index;
}

/** The name of a feed from a bank login holds underscores of its own, so all from its marker on belongs to it. */
function getFeedName(value: string, {cardFeeds, cardList}: QueryNames): string | undefined {
    const feeds = getCardFeedsForDisplay(cardFeeds, cardList);
    const [fundID, feed] = value.split('_');
    const marker = value.indexOf(CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID);
    return (feeds[value] ?? feeds[`${fundID}_${marker < 0 ? feed : value.slice(marker)}`])?.name;
}

/** A filter's value as people read it. */
export function getFilterDisplayValue(key: string, value: string, names: QueryNames): string {
    if (CONST.USER_VALUED_FILTER_KEYS.includes(key)) {
        return value === String(names.currentUserAccountID) ? ME : defaultDisplayName(names.personalDetails?.[value], value, false);
    }
    if (AMOUNT_KEYS.has(key)) {
        return !value.trim() || Number.isNaN(Number(value)) ? value : String(convertToFrontendAmountAsInteger(Number(value)));
    }
    switch (key) {
        case SYNTAX_FILTER_KEYS.CARD_ID:
            return getCardDescription(names.cardList?.[Number.parseInt(value, 10)]) || value;
        case SYNTAX_FILTER_KEYS.IN:
            return getReportName(names.reports?.[`${REPORT}${value}`]) || value;
        case SYNTAX_FILTER_KEYS.TAG:
            return getCleanedTagName(value);
        case SYNTAX_FILTER_KEYS.FEED:
            return getFeedName(value, names) ?? value;
        case SYNTAX_FILTER_KEYS.POLICY_ID:
            return names.policies?.[`${POLICY}${value}`]?.name || value;
        default:
            return value;
    }
}

/** Everybody by account ID. Namesakes carry their login. */
export function getPeopleNames(personalDetails: PersonalDetailsList = {}): Map<string, string> {
    const people = Object.values(personalDetails).flatMap((person) => {
        const login = person?.login && Str.removeSMSDomain(person.login);
        const name = defaultDisplayName(person ?? undefined, login, false);
        return person && name ? [{id: String(person.accountID), login, name}] : [];
    });
    const counts = countBy(people, ({name}) => `name:${name.toLowerCase()}`);
    return new Map(people.map(({id, login = id, name}) => [id, counts[`name:${name.toLowerCase()}`] === 1 ? name : `${name} (${login})`]));
}

/** The names for the values of one filter, each with the values that it stands for. What has no name stays, or the search would widen. */
function nameValues(key: string, values: string[], names: QueryNames): Array<[name: string, values: string[]]> {
    if (key === SYNTAX_FILTER_KEYS.TAX_RATE) {
        const index = [...getTaxRateNameIndex(names.policies)];
        const named = values.flatMap((value) => {
            const found = index.filter(([, keys]) => keys.includes(value));
            return found.length > 0 ? found.map(([name]) => ({name, value})) : [{name: value, value}];
        });
        return uniq(named.map(({name}) => name)).map((name) => [name, named.filter((one) => one.name === name).map(({value}) => value)]);
    }
    const people = CONST.USER_VALUED_FILTER_KEYS.includes(key) ? getPeopleNames(names.personalDetails) : undefined;
    return values.map((value) => {
        // Elsewhere "perDiem" is somebody's own word
        const name = key === SYNTAX_FILTER_KEYS.EXPENSE_TYPE ? getUserFriendlyValue(value) : getFilterDisplayValue(key, value, names);
        return [name === ME ? name : (people?.get(value) ?? name), [value]];
    });
}

/** Filters as people read them, and the way back from each name. */
export function nameFilters(entries: readonly SearchFilterEntry[], names: QueryNames): {text: string; substitutions: SubstitutionMap} {
    const substitutions: SubstitutionMap = {};
    const texts = entries.map(({key, filters}) => {
        const friendlyKey = getUserFriendlyKey(key);
        const values = filters.map(({value}) => String(value));
        const readable = nameValues(key, values, names).map(([name, ids], place) => {
            const operator = (key === SYNTAX_FILTER_KEYS.TAX_RATE ? filters[0] : filters[place])?.operator ?? SYNTAX_OPERATORS.EQUAL_TO;
            // Amounts find their way back by arithmetic
            if (AMOUNT_KEYS.has(key)) {
                return {operator, value: name};
            }
            const taken = substitutions[getSubstitutionMapKey(friendlyKey, name)];
            const value = taken && String(taken) !== String(ids) ? `${name} (${ids.join(', ')})` : name;
            substitutions[getSubstitutionMapKey(friendlyKey, value)] = ids;
            return {operator, value};
        });
        return buildFilterValuesString(friendlyKey, readable);
    });
    return {text: texts.join(''), substitutions};
}

const withWorkspaces = ({policyID = [], flatFilters}: SearchQueryJSON): SearchFilterEntry[] => [
    {key: SYNTAX_FILTER_KEYS.POLICY_ID, filters: policyID.map((value) => ({operator: SYNTAX_OPERATORS.EQUAL_TO, value}))},
    ...flatFilters,
];

/** A query with names in place of IDs, as it stands in the search field. */
export function buildUserReadableQueryString(query: SearchQueryJSON, names: QueryNames): string {
    const {type, status, groupBy} = query;
    const statuses = [status]
        .flat()
        .filter(Boolean)
        .map((value) => ({operator: SYNTAX_OPERATORS.EQUAL_TO, value: getUserFriendlyValue(value)}));
    const grouping = groupBy ? ` group-by:${groupBy}` : '';
    return `type:${type}${buildFilterValuesString(SYNTAX_FILTER_KEYS.STATUS, statuses)}${grouping}${nameFilters(withWorkspaces(query), names).text}`;
}

/** The names that stand for IDs in the readable text of a query, so that it can be run again as it is. */
export const buildSubstitutionsMap = (query: SearchQueryJSON, names: QueryNames) => nameFilters(withWorkspaces(query), names).substitutions;
