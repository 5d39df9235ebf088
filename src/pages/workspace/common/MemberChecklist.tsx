/*
 * Shows a searchable multi-select list of members with a confirm button. The caller owns the
 * chosen logins: a press only reports a new array through `onChange`, and the list follows once
 * that array comes back as `selected`. The search text alone is kept here.
 */
import {useState} from 'react';
import {MultiSelectListItem, SelectionList} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import type {MemberChoice} from './useMemberChoices';

interface MemberChecklistProps {
    members: readonly MemberChoice[];
    /** Logins. */
    selected: readonly string[];
    onChange: (selected: string[]) => void;
    confirmText: string;
    onConfirm: () => void;
}

/** Chooses several members, of whom there must be one at least. */
export function MemberChecklist({members, selected, onChange, confirmText, onConfirm}: MemberChecklistProps) {
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    const chosen = new Set(selected);
    // Searching narrows the rows but not the selection. With a and b chosen and only b found, a
    // press on b reports [a].
    const rows = tokenizedSearch([...members], searchText, ({text, login}) => [text, login]).map((row) => ({
        ...row,
        isSelected: chosen.has(row.login),
    }));
    // The search field depends on the number of members, not of found rows, so it doesn't vanish
    // while somebody types. Confirming is disabled at zero logins.
    return (
        <SelectionList
            data={rows}
            ListItem={MultiSelectListItem}
            canSelectMultiple
            shouldShowTextInput={members.length >= CONST.STANDARD_LIST_ITEM_LIMIT}
            searchInputOptions={{
                label: translate('workspace.people.findMember'),
                value: searchText,
                onChangeText: setSearchText,
                headerMessage: rows.length === 0 ? translate('common.noResultsFound') : '',
            }}
            onSelectRow={({login}) => onChange(chosen.has(login) ? selected.filter((other) => other !== login) : [...selected, login])}
            confirmButtonConfig={{showButton: true, text: confirmText, isDisabled: selected.length === 0, onConfirm}}
            addBottomSafeAreaPadding
        />
    );
}
