import type {ReactNode, Ref} from 'react';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import type {SelectionListHandle} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import {useLocalize} from '@src/hooks/useLocalize';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';
import type {PersonRow} from '@src/libs/reports/OptionListUtils';

interface PersonListProps {
    /** Who is not offered, beside the service's own addresses. */
    excludedLogins: readonly string[];
    onSelect: (person: PersonRow) => void;
    /** Stands in the list's place while the user knows nobody and has typed nothing. */
    emptyContent?: ReactNode;
    ref?: Ref<SelectionListHandle>;
}

/** Anybody that the user knows, or whose address is typed in full. */
export function PersonList({excludedLogins, onSelect, emptyContent, ref}: PersonListProps) {
    const {translate} = useLocalize();
    const {searchTerm, setSearchTerm, people, newcomers, getMessage} = usePeopleSearch(excludedLogins);
    return (
        <SelectionListWithSections
            ref={ref}
            sections={[
                {title: translate('common.contacts'), data: people, shouldShow: people.length > 0},
                {data: newcomers, shouldShow: newcomers.length > 0},
            ]}
            ListItem={ChoiceListItem}
            textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
            textInputValue={searchTerm}
            onChangeText={setSearchTerm}
            headerMessage={getMessage(people.length + newcomers.length > 0)}
            listEmptyContent={!searchTerm && emptyContent}
            onSelectRow={(person) => onSelect(person)}
            shouldSingleExecuteRowSelect
            addBottomSafeAreaPadding
        />
    );
}
