/** Searching, and the searches that are kept. */
export {clearLastSearchParams, saveLastSearchParams} from './lastSearch';
export {deleteSavedSearch, saveSearch} from './savedSearches';
export {getLodexLoadingData, search} from './search';
export type {SearchParams} from './search';
