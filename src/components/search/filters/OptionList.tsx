/*
 * Shows options as a list to pick from, with a search field if wanted. The items are first ordered
 * by what was chosen at the start, then narrowed by the search, and only then turned into rows.
 * The choice itself belongs to the caller: a press reports its value through onPress, and the
 * marks change when a new chosen comes back.
 */
import {useState} from 'react';
import {MultiSelectListItem, SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {useLocalize} from '@src/hooks/useLocalize';
import type {FilterOption} from '@src/libs/search/filters';
import {findOptions} from './findOptions';

interface OptionListProps {
    items: readonly FilterOption[];
    chosen: readonly string[];
    isMultiple?: boolean;
    isSearchable?: boolean;
    searchPlaceholder?: string;
    /** What was chosen at the start stands first. Rows don't move while the list is open. */
    shouldLiftChosen?: boolean;
    onPress: (value: string) => void;
}

/** A filter's options, with a mark at the chosen ones. */
export function OptionList({
    items,
    chosen,
    isMultiple = false,
    isSearchable = false,
    searchPlaceholder,
    shouldLiftChosen,
    onPress,
}: OptionListProps) {
    const {translate} = useLocalize();
    const [search, setSearch] = useState('');
    // The state keeps the first chosen for as long as the list is mounted, so later presses change
    // the marks but not the order.
    const [chosenAtFirst] = useState(chosen);
    const isLifted = ({value}: FilterOption) => Number(!!shouldLiftChosen && chosenAtFirst.includes(value));
    // toSorted makes a copy and is stable: A, B, C with C chosen at first becomes C, A, B. Without
    // lifting, all compare as 0 and keep their order.
    const ordered = items.toSorted((a, b) => isLifted(b) - isLifted(a));
    const shown = findOptions(ordered, search, ({text, alternateText, searchText}) => [text, alternateText, searchText]);
    // With items at hand, only the search can have left no rows; without any, there was nothing to
    // choose from.
    const whyEmpty = items.length > 0 ? 'common.noResultsFound' : 'search.filters.noOptions';
    return (
        <SelectionList
            data={shown.map((item) => ({...item, keyForList: item.value, isSelected: chosen.includes(item.value)}))}
            ListItem={isMultiple ? MultiSelectListItem : SingleSelectListItem}
            canSelectMultiple={isMultiple}
            shouldShowTextInput={isSearchable}
            searchInputOptions={{
                label: searchPlaceholder ?? translate('common.search'),
                value: search,
                onChangeText: setSearch,
                headerMessage: shown.length === 0 ? translate(whyEmpty) : undefined,
            }}
            onSelectRow={({value}) => onPress(value)}
        />
    );
}
