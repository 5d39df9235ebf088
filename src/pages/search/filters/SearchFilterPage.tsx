/*
 * Serves as the single page behind the routes of all the filters. The name of the current route
 * decides which filter is meant, and the filter's base decides which editor is drawn. The editors
 * keep the choice to themselves until they are saved, when it is written to the form and the page
 * goes back to the overview of filters.
 */
import {useRoute} from '@react-navigation/core';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useFilterContext} from '@src/hooks/search/useFilterContext';
import {useLodex} from '@src/hooks/useLodex';
import {setAdvancedFilterValues} from '@src/libs/actions/search';
import Navigation from '@src/libs/Navigation/Navigation';
import {FILTER_SECTIONS, FILTERS} from '@src/libs/search/filters';
import type {Filter, FilterChanges, FilterContext} from '@src/libs/search/filters';
import {AmountFilterBase, ChoiceFilterBase, CurrencyFilterBase, DatePresetFilterBase, TextFilterBase} from './bases';
import {CardFilter} from './CardFilter';
import {ReportFieldFilter} from './ReportFieldFilter';

/**
 * Built once from the same sections that the overview lists. The page GROUP_CURRENCY, for
 * instance, maps the screen ADVANCED_FILTERS_GROUP_CURRENCY_RHP to FILTERS.GROUP_CURRENCY, so each
 * page listed needs a screen constant named after this pattern.
 */
const FILTER_OF_SCREEN = new Map<string, Filter>(
    FILTER_SECTIONS.flatMap(({pages}) => pages.map((page) => [SCREENS.SEARCH[`ADVANCED_FILTERS_${page}_RHP`], FILTERS[page]] as const)),
);

const onBack = () => Navigation.goBack(ROUTES.SEARCH_ADVANCED_FILTERS);

/**
 * Writes before leaving; the editors call this once, on save.
 */
function onSave(changes: FilterChanges) {
    setAdvancedFilterValues(changes);
    onBack();
}

/**
 * Bases without a case of their own, such as 'many' and 'oneOrNone', fall to the choice editor,
 * which takes the whole filter because its options come from there.
 */
function FilterBase({filter, context}: {filter: Filter; context: FilterContext}) {
    const base = {filterKey: filter.key, title: context.translate(filter.title), context, onBack, onSave};
    switch (filter.base) {
        case 'text':
            return <TextFilterBase {...base} limit={filter.limit} />;
        case 'date':
            return <DatePresetFilterBase {...base} />;
        case 'amount':
            return <AmountFilterBase {...base} />;
        case 'currency':
            return <CurrencyFilterBase {...base} isMultiple={filter.isMultiple} />;
        case 'card':
            return <CardFilter {...base} />;
        case 'reportField':
            return <ReportFieldFilter {...base} />;
        default:
            return <ChoiceFilterBase {...base} filter={filter} />;
    }
}

/** The page of any one filter. Its choice starts from the form, so it waits until that has been read. */
export default function SearchFilterPage() {
    const filter = FILTER_OF_SCREEN.get(useRoute().name);
    // The editors copy the form into their state when they mount and do not copy it again. Mounted
    // before the form was read, they would start empty and could save that over the stored values.
    // A route without a filter keeps showing the loading indicator as well.
    const [form, {status}] = useLodex(LODEXKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM);
    const context = useFilterContext(form);
    return (
        <ScreenWrapper testID="SearchFilterPage" shouldShowOfflineIndicatorInWideScreen>
            {filter && status === 'loaded' ? <FilterBase filter={filter} context={context} /> : <FullScreenLoadingIndicator />}
        </ScreenWrapper>
    );
}
