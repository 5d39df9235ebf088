import {useState} from 'react';
import {unescapeText} from '@commonkit/escapeText';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {SingleSelectListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';

interface WorkspaceCategoryListProps {
    policyID: string | undefined;
    /** The name as it is stored, like the one that `onSubmit` gets. */
    selectedCategory?: string;
    onSubmit: (category: string) => void;
    addBottomSafeAreaPadding?: boolean;
}

/** A search field is of use from this number of categories on. */
const SEARCH_THRESHOLD = 8;

/** The categories that members of a workspace may choose. */
export function WorkspaceCategoryList({policyID, selectedCategory, onSubmit, addBottomSafeAreaPadding}: WorkspaceCategoryListProps) {
    const {translate, localeCompare} = useLocalize();
    const [categories] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${policyID}`);
    const [searchText, setSearchText] = useState('');

    const options = Object.values(categories ?? {})
        .filter(({name, enabled, pendingAction}) => (enabled || name === selectedCategory) && pendingAction !== 'delete')
        .map(({name, pendingAction}) => ({
            keyForList: name,
            text: unescapeText(name),
            isSelected: name === selectedCategory,
            pendingAction,
        }))
        .toSorted((a, b) => localeCompare(a.text, b.text));
    const found = tokenizedSearch(options, searchText, ({text}) => [text]);
    const hasSearch = options.length >= SEARCH_THRESHOLD;
    return (
        <SelectionListWithSections
            sections={[{data: found}]}
            ListItem={SingleSelectListItem}
            textInputLabel={hasSearch ? translate('common.search') : undefined}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={found.length === 0 ? translate('common.noResultsFound') : undefined}
            initiallyFocusedOptionKey={selectedCategory}
            addBottomSafeAreaPadding={addBottomSafeAreaPadding}
            onSelectRow={({keyForList}) => onSubmit(keyForList)}
        />
    );
}
