/*
 * Lets somebody search the currencies and choose one or several. The stored list, the search text
 * and the caller's codes go through getCurrencySections at each drawing, and the sections that
 * come out are what the list shows. Only the search text is kept here: a choice goes to onSelect,
 * and the caller hands the new selection back in.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {SingleSelectListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import type {SelectionListWithSectionsProps} from '@src/components/lists/SelectionListWithSections';
import {getCurrencySections} from './getCurrencySections';
import type {CurrencyOption} from './getCurrencySections';
import {SelectableListItem} from './SelectableListItem';

/**
 * The omitted props are set by the component itself. The rest are passed on first, so that its own
 * values win over them.
 */
export interface CurrencySelectionListProps extends Omit<
    SelectionListWithSectionsProps<CurrencyOption>,
    'sections' | 'ListItem' | 'onSelectRow' | 'initiallyFocusedOptionKey'
> {
    searchInputLabel: string;
    /**
     * Counts as selected even if selectedCurrencies lacks it, and is the row that has the focus at
     * first.
     */
    initiallySelectedCurrencyCode?: string;
    /** Gets the option that was pressed, also where several may be chosen. */
    onSelect: (option: CurrencyOption) => void;
    selectedCurrencies?: readonly string[];
    recentlyUsedCurrencies?: readonly string[];
    excludedCurrencies?: readonly string[];
}

/** The name of a currency in a language, or its code where there is none. */
function createNamer(locale: string | undefined) {
    // Made once for each namer and shared by its calls, as setting up a formatter costs far more
    // than asking it for a name. Without a locale the runtime's own is used. A code that is not
    // three letters long makes the lookup throw a RangeError.
    const names = new Intl.DisplayNames(locale, {type: 'currency'});
    return (currencyCode: string) => names.of(currencyCode) ?? currencyCode;
}

/** Every currency, to choose one or several. */
export function CurrencySelectionList({
    searchInputLabel,
    initiallySelectedCurrencyCode,
    onSelect,
    canSelectMultiple = false,
    selectedCurrencies = CONST.EMPTY_ARRAY,
    recentlyUsedCurrencies = CONST.EMPTY_ARRAY,
    excludedCurrencies = CONST.EMPTY_ARRAY,
    ...props
}: CurrencySelectionListProps) {
    const {translate, preferredLocale} = useLocalize();
    const [currencies] = useLodex(LODEXKEYS.CURRENCY_LIST);
    // Kept as typed, blanks included, since the text field shows this same value.
    const [searchText, setSearchText] = useState('');

    // The single choice goes in front of the others, so "EUR" with ["USD"] gives ["EUR", "USD"]. A
    // code that is in both stands there twice.
    const sections = getCurrencySections({
        currencies,
        selectedCodes: initiallySelectedCurrencyCode ? [initiallySelectedCurrencyCode, ...selectedCurrencies] : selectedCurrencies,
        recentCodes: recentlyUsedCurrencies,
        excludedCodes: excludedCurrencies,
        searchText,
        canSelectMultiple,
        getName: createNamer(preferredLocale),
        titles: {recent: translate('common.recents'), all: translate('common.all')},
    });
    // Blanks alone are no search. Nor does an empty list without a search count as nothing found,
    // so no message appears while there are no currencies to show yet.
    const hasNothingFound = !!searchText.trim() && !sections.some(({data}) => data?.length);
    return (
        <SelectionListWithSections
            {...props}
            canSelectMultiple={canSelectMultiple}
            sections={sections}
            ListItem={canSelectMultiple ? SelectableListItem : SingleSelectListItem}
            textInputLabel={searchInputLabel}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={hasNothingFound ? translate('common.noResultsFound') : undefined}
            initiallyFocusedOptionKey={initiallySelectedCurrencyCode}
            onSelectRow={onSelect}
        />
    );
}
