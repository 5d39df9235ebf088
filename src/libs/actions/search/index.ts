/** Searching, the searches that are kept, and what is done with the results. */
export * from './bulk';
export * from './exportResults';
export * from './handleActionButtonPress';
export {fillAdvancedFilterForm, resetAdvancedFilterForm, setAdvancedFilterValues} from './filterForm';
export {saveLastSearchParams} from './lastSearch';
/** @public */
export {clearLastSearchParams} from './lastSearch';
export * from './openResult';
export * from './payments';
export {deleteSavedSearch, dismissSavedSearchError, saveSearch} from './savedSearches';
export {getLodexLoadingData, search, takeResultsAlong} from './search';
