/*
 * Joins the records that name things in queries with categories, tags, currencies and the user's
 * login, and adds the form and the language functions, so that filter code gets all it needs in
 * one object.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import type {FilterContext, FilterForm} from '@src/libs/search/filters';
import {emailSelector} from '@src/libs/store/selectors/account';
import {useQueryNames} from './useQueryNames';

/**
 * Kept outside the hook so that calls without a form share one object instead of getting a new one
 * on each render.
 */
const NO_FILTERS: FilterForm = {};

/** A filter form with the records that give its choices and their names. */
export function useFilterContext(form = NO_FILTERS): FilterContext {
    const {translate, localeCompare} = useLocalize();
    const names = useQueryNames();
    const [categories] = useLodex(LODEXKEYS.DARUZUZION.POLICY_CATEGORIES);
    const [tags] = useLodex(LODEXKEYS.DARUZUZION.POLICY_TAGS);
    // Only the keys of the currency list are kept; a list that is not there yet gives an empty
    // array.
    const [currencies] = useLodex(LODEXKEYS.CURRENCY_LIST, {selector: (list) => Object.keys(list ?? {})});
    const [login = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    return {...names, categories, tags, currencies, login, form, translate, localeCompare};
}
