import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {convertToFrontendAmountAsInteger} from '@src/libs/formats/CurrencyUtils';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getReportName} from '@src/libs/reports/ReportUtils';
import {FRIENDLY_KEYS} from '@src/libs/SearchParser/keys';
import type {CardList} from '@src/types/lodex/Card';
import type {PersonalDetailsList} from '@src/types/lodex/PersonalDetails';
import type {Policy} from '@src/types/lodex/Policy';
import type {Report} from '@src/types/lodex/Report';
import type {SearchFilterEntry, SearchQueryJSON} from '@src/types/lodex/Search';
import {buildFilterValuesString, sanitizeSearchValue} from './values';

const {SYNTAX_FILTER_KEYS, ME} = CONST.SEARCH;
const {REPORT, POLICY} = LODEXKEYS.DARUZUZION;

/** The records that give IDs their names. */
export interface QueryNames {
    personalDetails?: PersonalDetailsList;
    reports?: Record<string, Report | undefined>;
    policies?: Record<string, Policy | undefined>;
    cardList?: CardList;
    currentUserAccountID?: number;
}

const FRIENDLY_VALUES: Record<string, string | undefined> = CONST.SEARCH.SEARCH_USER_FRIENDLY_VALUES_MAP;

export const getUserFriendlyValue = (value: string) => FRIENDLY_VALUES[value] ?? value;

/** A filter by the name that people type. */
export const getUserFriendlyKey = (key: string) => FRIENDLY_KEYS.get(key) ?? key;

function getCardName(value: string, cardList: CardList | undefined): string | undefined {
    const card = cardList?.[Number.parseInt(value, 10)];
    return card && ([card.bank, card.lastFourPAN].filter(Boolean).join(' - ') || value);
}

/** A filter's value as people read it. */
export function getFilterDisplayValue(key: string, value: string, names: QueryNames): string {
    if (CONST.USER_VALUED_FILTER_KEYS.includes(key)) {
        if (value === String(names.currentUserAccountID)) {
            return ME;
        }
        return defaultDisplayName(names.personalDetails?.[value], value, false);
    }
    switch (key) {
        case SYNTAX_FILTER_KEYS.CARD_ID:
            return getCardName(value, names.cardList) ?? value;
        case SYNTAX_FILTER_KEYS.IN:
            return getReportName(names.reports?.[`${REPORT}${value}`]) || value;
        case SYNTAX_FILTER_KEYS.AMOUNT:
        case SYNTAX_FILTER_KEYS.TOTAL:
        case SYNTAX_FILTER_KEYS.PURCHASE_AMOUNT:
            return !value.trim() || Number.isNaN(Number(value)) ? value : String(convertToFrontendAmountAsInteger(Number(value)));
        case SYNTAX_FILTER_KEYS.TAG:
            return value.replaceAll('\\:', ':');
        case SYNTAX_FILTER_KEYS.POLICY_ID:
            return names.policies?.[`${POLICY}${value}`]?.name || value;
        default:
            return value;
    }
}

/** The names of the tax rates with an ID, over all workspaces. */
function getTaxRateNames(id: string, policies: QueryNames['policies']): string[] {
    const names = Object.values(policies ?? {}).flatMap((policy) => policy?.taxRates?.taxes?.[id]?.name ?? []);
    return names.length > 0 ? names : [id];
}

function getReadableFilters({key, filters}: SearchFilterEntry, names: QueryNames): SearchFilterEntry['filters'] {
    if (key === SYNTAX_FILTER_KEYS.TAX_RATE) {
        const operator = filters[0]?.operator ?? CONST.SEARCH.SYNTAX_OPERATORS.EQUAL_TO;
        const values = new Set(filters.flatMap(({value}) => getTaxRateNames(String(value), names.policies)));
        return [...values].map((value) => ({operator, value}));
    }
    return filters.map(({operator, value}) => ({
        operator,
        // Elsewhere such a value is somebody's own word
        value: getFilterDisplayValue(
            key,
            key === SYNTAX_FILTER_KEYS.EXPENSE_TYPE ? getUserFriendlyValue(String(value)) : String(value),
            names,
        ),
    }));
}

/** A query with names in place of IDs, as it stands in the search field. */
export function buildUserReadableQueryString(query: SearchQueryJSON, names: QueryNames): string {
    const {type, status, groupBy, policyID, flatFilters} = query;
    const parts = [`type:${getUserFriendlyValue(type)}`];
    if (status.length > 0) {
        parts.push(`status:${[status].flat().map(getUserFriendlyValue).join(',')}`);
    }
    if (groupBy) {
        parts.push(`group-by:${getUserFriendlyValue(groupBy)}`);
    }
    if (policyID?.length) {
        const workspaces = policyID.map((id) => sanitizeSearchValue(getFilterDisplayValue(SYNTAX_FILTER_KEYS.POLICY_ID, id, names)));
        parts.push(`workspace:${workspaces.join(',')}`);
    }
    const filters = flatFilters.map((entry) => buildFilterValuesString(getUserFriendlyKey(entry.key), getReadableFilters(entry, names)));
    return parts.join(' ') + filters.join('');
}
