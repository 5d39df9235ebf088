import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {FilterChanges} from '@src/libs/search/filters/form';
import {buildFilterFormValuesFromQuery} from '@src/libs/search/filters/query';
import type {SearchQueryJSON} from '@src/types/lodex/Search';

const FORM = LODEXKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM;

/** Changes the given fields of the filter form. Null clears one. */
export const setAdvancedFilterValues = (values: FilterChanges) => void Lodex.merge(FORM, values);

export const resetAdvancedFilterForm = () => void Lodex.set(FORM, {});

/** Lets the filter form start from a search. */
export const fillAdvancedFilterForm = (query: SearchQueryJSON) => void Lodex.set(FORM, buildFilterFormValuesFromQuery(query));
