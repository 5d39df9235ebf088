/*
 * Lists the chats and people to choose from, narrowed by a search field. Reports and personal
 * details become one option list, getValidOptions sorts out what may be offered, and
 * filterAndOrderOptions applies the search text. The result is flattened into rows, and the
 * selected row goes to the caller through onPick.
 */
import {useState} from 'react';
import {ChoiceListItem, SelectionList} from '@src/components/lists/SelectionList';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useOptionList} from '@src/hooks/people/useOptionList';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {filterAndOrderOptions, getHeaderMessage, getValidOptions, toPersonRow} from '@src/libs/reports/OptionListUtils';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';

/**
 * Limits the recent chats only; people are not counted against it.
 */
const MOST_CHATS = 50;

/** The chats and people that something can be shared with. */
export function ShareTab({onPick}: {onPick: (option: TransactionParticipant) => void}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [reports] = useLodex(LODEXKEYS.DARUZUZION.REPORT);
    const countryCode = useOwnCountryCode();
    const [searchText, setSearchText] = useState('');
    const list = useOptionList(personalDetails, reports);
    // This step does not look at the search text. Read-only chats are left out, since something is
    // to be posted there, while the chat with oneself is let in.
    const options = consult(() =>
        getValidOptions(list, {
            includeMultipleParticipantReports: true,
            includeOwnedWorkspaceChats: true,
            includeSelfDM: true,
            includeReadOnly: false,
            shouldBoldTitleByDefault: false,
        }),
    );
    const found = consult(() => filterAndOrderOptions(options, searchText, countryCode, {maxRecentReportsToShow: MOST_CHATS}));
    // Recent chats come first, then people, then at most one person to invite. The two fields
    // after the spread overrule what toPersonRow gives. A row with the report ID "12" has the key
    // "12"; one without a report ID falls back to its login, so that people without a chat can
    // still be told apart.
    const rows = [...found.recentReports, ...found.personalDetails, ...(found.userToInvite ? [found.userToInvite] : [])].map((option) => ({
        ...toPersonRow(option),
        reportID: option.reportID,
        keyForList: option.reportID || `${option.login}`,
    }));
    return (
        <SelectionList
            data={rows}
            ListItem={ChoiceListItem}
            shouldShowTextInput
            searchInputOptions={{
                label: translate('common.search'),
                value: searchText,
                onChangeText: setSearchText,
                headerMessage: consult(() => getHeaderMessage(rows.length > 0, false, searchText.trim(), countryCode)),
            }}
            onSelectRow={onPick}
            shouldSingleExecuteRowSelect
            addBottomSafeAreaPadding
        />
    );
}
