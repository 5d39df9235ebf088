/*
 * Lists the people who can be given a card and reports the choice in one of two ways. Members of
 * the workspace are listed from the start, and others join them once something is typed. A chosen
 * member is reported by login alone. Anybody else is first saved as an invitation draft and then
 * reported with an account number.
 */
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import type {ListItem} from '@src/components/lists/SelectionList';
import {getMemberRows} from '@src/components/workspaces/getMemberRows';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setCardholderInviteDraft} from '@src/libs/actions/cards/tallivoCards';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {getMemberLogins} from '@src/libs/workspaces/PolicyUtils';

interface CardholderListProps {
    /** A login. */
    value: string | undefined;
    onChooseMember: (login: string) => void;
    /** The invitation's draft names this person already. */
    onChooseNewcomer: (invitee: {invitingMemberEmail: string; invitingMemberAccountID: number}) => void;
}

/** Chooses who gets a card: a member of the workspace, or anybody else whom the search finds. */
export function CardholderList({value, onChooseMember, onChooseNewcomer}: CardholderListProps) {
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const {policy, policyID} = useWorkspace();
    const [everybody] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // Used three times: to tell the search whom it needn't find, to filter the member rows, and to
    // sort the chosen person into member or newcomer.
    const memberLogins = new Set(getMemberLogins(policy));
    const {searchTerm, setSearchTerm, people, newcomers, getMessage} = usePeopleSearch([...memberLogins]);
    const members = consult(() =>
        getMemberRows({
            policy,
            people: everybody,
            searchText: searchTerm,
            selectedLogins: [value ?? ''],
            isForChoice: true,
            localeCompare,
        }),
    ).filter(({login}) => memberLogins.has(login));
    // Members come first, and their checkboxes are enabled whatever getMemberRows said. People
    // from the search are added only if the term holds more than spaces.
    const rows: Array<ListItem & {login: string; accountID: number}> = [
        ...members.map((row) => ({...row, isDisabledCheckbox: false})),
        ...(searchTerm.trim() ? [...people, ...newcomers] : []),
    ];
    return (
        <SelectionList
            data={rows}
            ListItem={SingleSelectListItem}
            initiallyFocusedItemKey={value}
            shouldShowTextInput
            searchInputOptions={{
                label: translate('selectionList.nameEmailOrPhoneNumber'),
                value: searchTerm,
                onChangeText: setSearchTerm,
                headerMessage: getMessage(rows.length > 0),
            }}
            shouldSingleExecuteRowSelect
            onSelectRow={({login: chosen, accountID}) => {
                // A newcomer's number comes as it was typed
                const login = addSMSDomainIfPhoneNumber(chosen);
                // The check uses the completed login. A member's phone number typed without the
                // SMS domain would otherwise miss the set, and a member would be invited again.
                if (memberLogins.has(login)) {
                    onChooseMember(login);
                    return;
                }
                // Saved before the callback, so the draft is in place by the time the caller moves
                // on.
                setCardholderInviteDraft(login, accountID, policyID);
                onChooseNewcomer({invitingMemberEmail: login, invitingMemberAccountID: accountID});
            }}
            addBottomSafeAreaPadding
        />
    );
}
