/*
 * Shows the whole search being built, one row per filter, and lets the user reset, save or run it.
 * The form is turned into a query string and then parsed, and the rows, the buttons and the check
 * for an already saved search all work from that parsed query. The same string is what gets opened
 * or passed on for saving. Each row leads to a route of its own, where the filter is edited in the
 * shared form.
 */
import {useRef} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {SettingRow} from '@src/components/lists/SettingRow';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useFilterContext} from '@src/hooks/search/useFilterContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {resetAdvancedFilterForm} from '@src/libs/actions/search';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    buildFilterFormValuesFromQuery,
    buildQueryStringFromFilterFormValues,
    describeFilter,
    FILTER_SECTIONS,
    FILTERS,
    getFiltersWithoutField,
    getFormType,
    isFilterAvailableForType,
} from '@src/libs/search/filters';
import type {FilterContext, FilterPage} from '@src/libs/search/filters';
import {buildSearchQueryJSON, nameFilters} from '@src/libs/search/SearchQueryUtils';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {useRule} from '@src/hooks/useRule';
import {openSearch} from '../openSearch';

/**
 * Tells whether the query differs from a bare one. The fallback type with no status, grouping,
 * workspace or further filters does not count, so the reset and save buttons stay away then.
 */
const hasFilters = ({type, status, groupBy, policyID, flatFilters}: SearchQueryJSON) =>
    type !== FILTERS.TYPE.fallback || status.length > 0 || !!groupBy || !!policyID || flatFilters.length > 0;

/** The rows tell what the search will be, so a filter that a change of type drops is not shown as set. */
function SearchAdvancedFiltersList({query, context: records}: {query: SearchQueryJSON; context: FilterContext}) {
    const styles = useThemeStyles();
    // The form is rebuilt from the query and replaces the one in records, so the rows show what
    // survived the parsing and not the raw form.
    const context = {...records, form: buildFilterFormValuesFromQuery(query)};
    const {form, translate} = context;
    // The group currency makes sense only for a grouped search, so it needs a groupBy besides a
    // fitting type.
    const isOffered = (page: FilterPage) =>
        isFilterAvailableForType(FILTERS[page].key, getFormType(form)) && (page !== 'GROUP_CURRENCY' || !!query.groupBy);
    const consult = useRule();
    // A row with a value stays even when its filter is not offered, or a part of the search would
    // be in force without being seen. Rows with neither are dropped, and so are sections left
    // without rows.
    const sections = consult(() =>
        FILTER_SECTIONS.map(({title, pages}) => ({
            title,
            rows: pages
                .map((page) => ({page, value: describeFilter(FILTERS[page], context)}))
                .filter(({page, value}) => value || isOffered(page)),
        })),
    ).filter(({rows}) => rows.length > 0);
    // Filters of the query that have no field on this page are named together in one row. That row
    // has no route, as there is nowhere to edit them, and it is left out when the text is empty.
    const others = consult(() => nameFilters(getFiltersWithoutField(query), context)).text.trim();
    // A lone section shows no heading, but its group keeps the title as its accessibility label.
    return (
        <ScrollView>
            {!!others && <SettingRow label={translate('search.filters.others')} value={others} numberOfLinesTitle={0} />}
            {sections.map(({title, rows}) => (
                <View key={title} role="group" accessibilityLabel={translate(title)} style={styles.pb4}>
                    {sections.length > 1 && <Text style={[styles.textStrong, styles.ph5, styles.pv2]}>{translate(title)}</Text>}
                    {rows.map(({page, value}) => (
                        <SettingRow
                            key={page}
                            label={translate(FILTERS[page].title)}
                            value={value}
                            route={ROUTES[`SEARCH_ADVANCED_FILTERS_${page}`]}
                        />
                    ))}
                </View>
            ))}
        </ScrollView>
    );
}

/** Puts a search together filter by filter. */
export default function SearchAdvancedFiltersPage() {
    const styles = useThemeStyles();
    const [form] = useLodex(LODEXKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM);
    const [savedSearches] = useLodex(LODEXKEYS.SAVED_SEARCHES);
    const context = useFilterContext(form);
    const {translate} = context;
    // Kept as a string because it is also what is opened and saved; query is the parsed form of
    // the same text, so the two cannot drift apart. If the parsing yields nothing, the list and
    // both optional buttons are absent.
    const text = buildQueryStringFromFilterFormValues(context.form);
    const query = buildSearchQueryJSON(text);
    const isFiltered = !!query && hasFilters(query);
    // Wraps the list so that reset can find a row to move the focus to.
    const list = useRef<HTMLDivElement>(null);
    // The reset button unmounts once no filter is left, and the focus would be lost with it. It is
    // moved to the first pressable in the list that can be reached by keyboard, if there is one.
    const reset = () => {
        resetAdvancedFilterForm();
        // The button goes, and the next filter is chosen from the top
        list.current?.querySelector<HTMLElement>('.pressable[tabindex="0"]')?.focus();
    };
    // The modal is dismissed first, and the search is opened once navigation reports that it is
    // ready, so that the two navigation steps do not overlap. The text is the one from the render
    // in which the button was pressed.
    const showResults = () => {
        Navigation.dismissModal();
        void Navigation.isNavigationReady().then(() => openSearch(text));
    };
    // Saving is offered for a query with filters whose hash is not yet among the saved searches.
    // Viewing the results is possible at any time, even with no filter set.
    return (
        <ScreenWrapper testID="SearchAdvancedFiltersPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('search.filtersHeader')}>
                {isFiltered && <Button small link text={translate('search.resetFilters')} onPress={reset} />}
            </HeaderWithBackButton>
            <View ref={list} style={[styles.flex1, {minHeight: 0}]}>
                {query && <SearchAdvancedFiltersList query={query} context={context} />}
            </View>
            <FixedFooter style={[styles.gap3, styles.pt3]}>
                {isFiltered && !savedSearches?.[query.hash] && (
                    <Button
                        large
                        text={translate('search.saveSearch')}
                        onPress={() => Navigation.goOn(ROUTES.SEARCH_SAVED_SEARCH_RENAME.getRoute({name: '', jsonQuery: text}))}
                    />
                )}
                <Button large success pressOnEnter text={translate('search.filters.viewResults')} onPress={showResults} />
            </FixedFooter>
        </ScreenWrapper>
    );
}
