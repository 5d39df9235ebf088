import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {buildSearchQueryJSON, getQueryWithUpdatedValues} from './queryJSON';
import type {QueryNames} from './readable';
import {getQueryWithSubstitutions} from './substitutions';
import type {SubstitutionMap} from './substitutions';
import {findTypedNames} from './suggestions';

/** The query for the text of a search field. The text does not show the order, so a search of the same kind keeps that of the shown one. */
export function buildTypedQuery(
    text: string,
    substitutions: SubstitutionMap,
    names: QueryNames,
    shown?: SearchQueryJSON,
): string | undefined {
    const withIDs = getQueryWithSubstitutions(text, {...findTypedNames(text, names), ...substitutions});
    const order = shown && shown.type === buildSearchQueryJSON(withIDs)?.type ? `sortBy:${shown.sortBy} sortOrder:${shown.sortOrder} ` : '';
    return getQueryWithUpdatedValues(`${order}${withIDs}`);
}
