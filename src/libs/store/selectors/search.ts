/*
 * Reads the search details and the errors from a search snapshot, undefined without one.
 */
import type {SearchResults} from '@src/types/lodex/Search';

export const searchResultsSelector = (snapshot: SearchResults | undefined) => snapshot?.search;

export const searchResultsErrorSelector = (snapshot: SearchResults | undefined) => snapshot?.errors;
