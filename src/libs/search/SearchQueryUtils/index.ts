/** Search queries: read, written, and put into words. */
export {getCurrentSearchQueryJSON, getShownQuery} from './currentQuery';
export {getQueryHashes} from './hashes';
export {buildCannedSearchQuery, buildSearchQueryJSON, buildSearchQueryString, getFilters, getQueryWithUpdatedValues} from './queryJSON';
export {buildFilterValuesString, quoteSearchValue, sanitizeSearchValue} from './values';
export * from './readable';
export * from './substitutions';
export * from './suggestions';
export * from './typedQuery';
