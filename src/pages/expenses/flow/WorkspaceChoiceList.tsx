/*
 * Lists the user's active workspaces that pass the caller's test and hands the whole policy back
 * when a row is pressed. The rows are filtered and sorted first; only then does their number
 * decide whether there is a search field, and the search text narrows what is shown.
 */
import {useState} from 'react';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getWorkspaceIcon} from '@src/libs/reports/ReportUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {getActivePolicies} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

interface WorkspaceChoiceListProps {
    /**
     * Runs for every active workspace on each evaluation of the rows, so it should be quick and
     * free of side effects.
     */
    isOffered: (policy: Policy) => boolean;
    selectedPolicyID?: string;
    onSelect: (policy: Policy) => void;
}

/** The user's workspaces that fit a purpose, by name. A long list can be searched. */
export function WorkspaceChoiceList({isOffered, selectedPolicyID, onSelect}: WorkspaceChoiceListProps) {
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [searchText, setSearchText] = useState('');
    // Sorted by name in the user's language. Of two workspaces with the same name the selected one
    // comes first: if only the second is selected, the difference is 1 - 0 = 1, which moves the
    // first behind it.
    const rows = consult(() =>
        getActivePolicies(policies, email)
            .filter(isOffered)
            .map((policy) => ({
                policy,
                keyForList: policy.id,
                text: policy.name,
                icons: [getWorkspaceIcon({reportID: '', policyID: policy.id}, policy)],
                isSelected: policy.id === selectedPolicyID,
            })),
    ).toSorted((one, other) => localeCompare(one.text, other.text) || Number(other.isSelected) - Number(one.isSelected));
    // Counts all rows and not the found ones; otherwise the field would vanish as soon as typing
    // shortened the list. A list of exactly the limit has no search yet and shows a title instead.
    const hasSearch = rows.length > CONST.SEARCH_ITEM_LIMIT;
    const found = hasSearch ? tokenizedSearch(rows, searchText, ({text}) => [text]) : rows;
    return (
        <SelectionListWithSections
            sections={[{title: hasSearch ? undefined : translate('iou.chooseWorkspace'), data: found}]}
            ListItem={ChoiceListItem}
            textInputLabel={hasSearch ? translate('workspace.common.findWorkspace') : undefined}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={found.length === 0 ? translate('common.noResultsFound') : undefined}
            initiallyFocusedOptionKey={selectedPolicyID}
            onSelectRow={({policy}) => onSelect(policy)}
            shouldSingleExecuteRowSelect
        />
    );
}
