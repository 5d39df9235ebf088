/*
 * Lists the people a task can be given to in three sections: the user, known contacts and
 * newcomers found by the search. The search hook supplies the rows and holds the search term; this
 * component marks the chosen row and hands a pressed one to its caller, which decides what the
 * choice means.
 */
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import {useLocalize} from '@src/hooks/useLocalize';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';
import type {AssigneeDetails} from '@src/libs/actions/reports/Task';
import {toPersonRow} from '@src/libs/reports/OptionListUtils';
import type {PersonRow} from '@src/libs/reports/OptionListUtils';

interface AssigneeListProps {
    chosenAccountID: number | undefined;
    onChoose: (assignee: AssigneeDetails) => void;
}

/** Everybody who can be given a task, the user first. */
export function AssigneeList({chosenAccountID, onChoose}: AssigneeListProps) {
    const {translate} = useLocalize();
    const {searchTerm, setSearchTerm, getMessage, self, ...found} = usePeopleSearch();
    // Copies each row with the mark added, so the rows that the search hook returned stay
    // unchanged.
    const mark = (rows: readonly PersonRow[]) => rows.map((row) => ({...row, isSelected: row.accountID === chosenAccountID}));
    // The search may leave out the user, and then this section is empty and hidden. The alternate
    // text has to follow the spread, or the row's own would replace "you".
    const own = self ? mark([{...toPersonRow(self), alternateText: translate('common.you')}]) : [];
    const people = mark(found.people);
    const newcomers = mark(found.newcomers);
    return (
        <SelectionListWithSections
            sections={[
                {data: own, shouldShow: own.length > 0},
                {title: translate('common.contacts'), data: people, shouldShow: people.length > 0},
                {data: newcomers, shouldShow: newcomers.length > 0},
            ]}
            ListItem={ChoiceListItem}
            textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
            textInputValue={searchTerm}
            onChangeText={setSearchTerm}
            headerMessage={getMessage(own.length + people.length + newcomers.length > 0)}
            onSelectRow={({accountID, login}) => onChoose({accountID, login})}
            shouldSingleExecuteRowSelect
            addBottomSafeAreaPadding
        />
    );
}
