/*
 * Turns the current search query into a row of dropdown buttons, and each change of a value back
 * into a new query. The form values are derived from queryJSON at each render, so the bar keeps no
 * filter state of its own. A popup yields dates or options, FilterPopup converts them to form
 * changes, and the bar merges these into the form, builds the query string and hands it to
 * onSearch. The key of the changed filter is noted on the way, so that its button can take the
 * focus again.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useFilterContext} from '@src/hooks/search/useFilterContext';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {fillAdvancedFilterForm} from '@src/libs/actions/search';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    buildFilterFormValuesFromQuery,
    buildQueryStringFromFilterFormValues,
    describeFilter,
    getBarFilters,
    getChosenOptions,
    getDatePresets,
    getFeedOptions,
    getFormDates,
    getOfferedOptions,
    toChoiceChanges,
    toDateChanges,
} from '@src/libs/search/filters';
import type {BarFilter, FilterChanges, FilterContext, FilterOption} from '@src/libs/search/filters';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import CONST from '@src/constants/CONST';
import {useRule} from '@src/hooks/useRule';
import {DateSelectPopup} from './filters/DateSelectPopup';
import {DropdownButton} from './filters/DropdownButton';
import {SearchFiltersSkeleton} from './filters/SearchFiltersSkeleton';
import {MultiSelectPopup, SingleSelectPopup} from './filters/SelectPopups';
import {returnToControl, useReturningControl} from './returningControl';

interface FilterPopupProps {
    filter: BarFilter;
    context: FilterContext;
    closeOverlay: () => void;
    /**
     * Takes changes to the search form, already converted from the dates or options that the popup
     * yields.
     */
    onChange: (changes: FilterChanges) => void;
}

/**
 * Picks the popup by filter.base: 'date' gets the date popup, 'many' a list with several choices,
 * and every other base a list with one.
 */
function FilterPopup({filter, context, closeOverlay, onChange}: FilterPopupProps) {
    const frame = {label: context.translate(filter.title), closeOverlay};
    const consult = useRule();
    if (filter.base === 'date') {
        return (
            <DateSelectPopup
                {...frame}
                value={getFormDates(context.form, filter.key)}
                presets={getDatePresets(filter.key, consult(() => getFeedOptions(context)).length > 0)}
                onChange={(dates) => onChange(toDateChanges(filter.key, dates))}
            />
        );
    }
    const list = {...frame, items: consult(() => getOfferedOptions(filter, context)), isSearchable: filter.isSearchable};
    const chosen = consult(() => getChosenOptions(filter, context));
    // Both lists end here with an array. A single choice is wrapped to fit: option X becomes [X]
    // and no option becomes [], while an empty array of chosen options is shown to the single list
    // as null.
    const choose = (options: FilterOption[]) =>
        onChange(
            toChoiceChanges(
                filter,
                options.map(({value}) => value),
                context,
            ),
        );
    return filter.base === 'many' ? (
        <MultiSelectPopup {...list} value={chosen} onChange={choose} />
    ) : (
        <SingleSelectPopup {...list} value={chosen[0] ?? null} onChange={(option) => choose(option ? [option] : [])} />
    );
}

interface SearchFiltersBarProps {
    queryJSON: SearchQueryJSON;
    /**
     * Receives the complete new query string, not just the part that changed.
     */
    onSearch: (query: string) => void;
    /** What follows the way to all filters. */
    children?: ReactNode;
}

/** The commonest filters of a search as buttons that show and change their values, and the way to all others. */
export function SearchFiltersBar({queryJSON, onSearch, children}: SearchFiltersBarProps) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const context = useFilterContext(buildFilterFormValuesFromQuery(queryJSON));
    const [, {status}] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const returningKey = useReturningControl(queryJSON);
    const {form, translate} = context;
    const consult = useRule();
    // This return has to stay below the hooks, since React needs them called in the same order at
    // every render.
    if (status === 'loading') {
        return <SearchFiltersSkeleton />;
    }
    const filters = consult(() => getBarFilters(context));
    // The returning key can also name the sort control, and then no filter button may take the
    // focus. With filters A and B, a returning key B focuses B, and a key C that is no longer
    // listed focuses A. With no filters the result is undefined, which matches no button.
    const isFilter = !!returningKey && returningKey !== CONST.SEARCH.SYNTAX_ROOT_KEYS.SORT_BY;
    // The filter may have gone with the change
    const focusedKey = isFilter && (filters.find(({key}) => key === returningKey) ?? filters[0])?.key;
    // The changes are spread last, so they replace the form's values of the same names and leave
    // the other filters as they were. The key is passed to returnToControl before onSearch runs,
    // because the search may render the bar anew with the new query.
    const change = (key: string, changes: FilterChanges) => {
        const query = buildQueryStringFromFilterFormValues({...form, ...changes});
        returnToControl(key, query);
        onSearch(query);
    };
    const isAboutSpending = queryJSON.type === CONST.SEARCH.DATA_TYPES.EXPENSE || queryJSON.type === CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT;
    // The form is filled from the query before the page opens, so that the page starts from the
    // filters now in force.
    const openAllFilters = () => {
        fillAdvancedFilterForm(queryJSON);
        Navigation.navigate(ROUTES.SEARCH_ADVANCED_FILTERS);
    };
    return (
        <>
            {filters.map((filter) => (
                <DropdownButton
                    key={filter.key}
                    label={translate(filter.title)}
                    value={consult(() => describeFilter(filter, context))}
                    hint={filter.key === 'status' && isAboutSpending ? CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.OUTSTANDING_FILTER : undefined}
                    renderPopup={(closeOverlay) => (
                        <FilterPopup {...{filter, context, closeOverlay}} onChange={(changes) => change(filter.key, changes)} />
                    )}
                    autoFocus={filter.key === focusedKey}
                />
            ))}
            {/* Stays in sight where a wide window has no room for every filter; its shadow covers them in the gutter too. */}
            <View
                style={[
                    styles.flexRow,
                    styles.flexShrink0,
                    !shouldUseNarrowLayout && {
                        position: 'sticky',
                        right: 0,
                        backgroundColor: theme.appBG,
                        boxShadow: `20px 0 ${theme.appBG}`,
                    },
                ]}
            >
                <Button small link icon={icons.filters} text={translate('search.filtersHeader')} onPress={openAllFilters} />
                {children}
            </View>
        </>
    );
}
