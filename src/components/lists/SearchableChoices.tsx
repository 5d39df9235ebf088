/*
 * Holds the search text of a single-choice list and asks the caller for the matching sections on
 * each render. What is typed goes from the list's field into state and from there, trimmed, into
 * getSections; the sections then go to the list, with a message in case none of them has a row.
 */
import {useState} from 'react';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import type {ListItem, Section} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';

interface SearchableChoicesProps<Item extends ListItem> {
    /** The rows for a search text, which is empty at first. */
    getSections: (searchText: string) => ReadonlyArray<Section<Item>>;
    /** Of all choices; a short list has no search field. */
    count: number;
    /**
     * Key of the row that gets the first focus. It draws no tick: ChoiceListItem takes that from
     * isSelected on the item.
     */
    selectedKey?: string;
    onSelect: (item: Item) => void;
    addBottomSafeAreaPadding?: boolean;
}

/** A list of which one row is chosen. */
export function SearchableChoices<Item extends ListItem>({
    getSections,
    count,
    selectedKey,
    onSelect,
    addBottomSafeAreaPadding,
}: SearchableChoicesProps<Item>) {
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    // Trimmed for the lookup only. Typing " ann " searches for "ann", while the field keeps its
    // spaces.
    const sections = getSections(searchText.trim());
    return (
        <SelectionListWithSections
            sections={sections}
            ListItem={ChoiceListItem}
            textInputLabel={count >= CONST.STANDARD_LIST_ITEM_LIMIT ? translate('common.search') : undefined}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={sections.some(({data}) => data?.length) ? undefined : translate('common.noResultsFound')}
            initiallyFocusedOptionKey={selectedKey}
            onSelectRow={onSelect}
            isRowMultilineSupported
            shouldSingleExecuteRowSelect
            addBottomSafeAreaPadding={addBottomSafeAreaPadding}
        />
    );
}
