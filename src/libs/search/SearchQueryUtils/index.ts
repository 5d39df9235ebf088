/** Search queries: read, written, and put into words. */
export {getCurrentSearchQueryJSON, getShownQuery} from './currentQuery';
export {getQueryHashes} from './hashes';
export {buildCannedSearchQuery, buildSearchQueryJSON, buildSearchQueryString, getQueryWithUpdatedValues} from './queryJSON';
export {quoteSearchValue, sanitizeSearchValue} from './values';
export * from './readable';
export * from './substitutions';
export * from './suggestions';
export * from './typedQuery';
