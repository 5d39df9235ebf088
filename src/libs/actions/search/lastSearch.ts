import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LastSearchQuery} from '@src/types/lodex/Search';

const {REPORT_NAVIGATION_LAST_SEARCH_QUERY} = LODEXKEYS;

/** Remembers the last search, so that a report opened from it can lead to the next one. */
export const saveLastSearchParams = (lastSearch: LastSearchQuery) => Lodex.set(REPORT_NAVIGATION_LAST_SEARCH_QUERY, lastSearch);

/** @public */
export const clearLastSearchParams = () => Lodex.set(REPORT_NAVIGATION_LAST_SEARCH_QUERY, {});
