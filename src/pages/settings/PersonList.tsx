/*
 * Lets the user pick one person by searching. The typed term lives in usePeopleSearch, which takes
 * the excluded logins and hands back two groups, and both feed one sectioned list. Choosing a row
 * passes just its login to the caller.
 */
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import {useLocalize} from '@src/hooks/useLocalize';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';

interface PersonListProps {
    /** Who is not offered, beside the service's own addresses. */
    excludedLogins: readonly string[];
    onSelect: (login: string) => void;
}

/** Anybody that the user knows, or whose address is typed in full. */
export function PersonList({excludedLogins, onSelect}: PersonListProps) {
    const {translate} = useLocalize();
    // Empty groups are hidden, and the message depends on both together: with 0 people and 1
    // newcomer the contacts heading disappears, yet getMessage receives true because 0 + 1 > 0.
    const {searchTerm, setSearchTerm, people, newcomers, getMessage} = usePeopleSearch(excludedLogins);
    return (
        <SelectionListWithSections
            sections={[
                {title: translate('common.contacts'), data: people, shouldShow: people.length > 0},
                {data: newcomers, shouldShow: newcomers.length > 0},
            ]}
            ListItem={ChoiceListItem}
            textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
            textInputValue={searchTerm}
            onChangeText={setSearchTerm}
            headerMessage={getMessage(people.length + newcomers.length > 0)}
            onSelectRow={({login}) => onSelect(login)}
            shouldSingleExecuteRowSelect
            addBottomSafeAreaPadding
        />
    );
}
