/*
 * Draws a searchable list of a workspace's members in which one can be picked, and hands the
 * picked login to `setApprover`. `getMemberRows` builds the rows, `tokenizedSearch` narrows them,
 * and the rows that are left get their translated badge. The typed text is the one state kept
 * here; the choice itself belongs to the parent and comes back as `selectedApprover`.
 */
import {useState} from 'react';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {readPhoneNumber} from '@src/libs/reports/OptionListUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getMemberRows} from './getMemberRows';
import {getMemberBadge} from './getMemberBadge';

interface WorkspaceMembersSelectionListProps {
    policy: Policy | undefined;
    /** A login. */
    selectedApprover: string;
    setApprover: (login: string) => void;
}

/** Chooses one member of a workspace as an approver. */
export function WorkspaceMembersSelectionList({policy, selectedApprover, setApprover}: WorkspaceMembersSelectionListProps) {
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const countryCode = useOwnCountryCode();
    const [searchText, setSearchText] = useState('');
    const {possible, number} = readPhoneNumber(searchText, countryCode);
    // The search text is left empty here because the narrowing happens below, where a typed phone
    // number can be matched too.
    const members = consult(() =>
        getMemberRows({
            policy,
            people,
            searchText: '',
            selectedLogins: [selectedApprover],
            shouldShowUnknown: true,
            isForChoice: true,
            localeCompare,
        }),
    );
    // A text that reads as a possible phone number is searched for in its E.164 form, so spaces
    // and brackets in it don't matter. Anything else is searched for as typed.
    const rows = tokenizedSearch(members, (possible && number?.e164) || searchText, ({text, login}) => [text, login]).map((row) => {
        const badge = getMemberBadge(row, policy?.owner);
        return {...row, badge: badge && translate(badge), isDisabledCheckbox: false};
    });
    // "No results" needs a typed text: a list that is empty from the start shows no message.
    return (
        <SelectionList
            data={rows}
            ListItem={SingleSelectListItem}
            initiallyFocusedItemKey={selectedApprover}
            shouldShowTextInput
            searchInputOptions={{
                label: translate('selectionList.nameEmailOrPhoneNumber'),
                value: searchText,
                onChangeText: setSearchText,
                headerMessage: searchText && rows.length === 0 ? translate('common.noResultsFound') : '',
            }}
            shouldSingleExecuteRowSelect
            onSelectRow={({login}) => setApprover(login)}
            addBottomSafeAreaPadding
        />
    );
}
