import {useDeferredValue, useState} from 'react';
import {useLodex} from '@lodex';
import {ChoiceListItem} from '@src/components/SelectionList';
import {SelectionListWithSections} from '@src/components/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import type {AssigneeDetails} from '@src/libs/actions/Task';
import {createOptionList, filterAndOrderOptions, getHeaderMessage, getParticipantsOption, getValidOptions} from '@src/libs/OptionListUtils';
import type {OptionData} from '@src/libs/OptionListUtils';

const EXCLUDED = new Set<string>(CONST.TALLIVO_EMAILS);

const toRow = ({text, alternateText, icons, login = '', accountID = CONST.DEFAULT_NUMBER_ID}: OptionData) => ({
    text,
    alternateText,
    icons,
    login,
    accountID,
    keyForList: login || String(accountID),
});

interface AssigneeListProps {
    chosenAccountID: number | undefined;
    onChoose: (assignee: AssigneeDetails) => void;
}

/** Everybody who can be given a task, the user first. */
export function AssigneeList({chosenAccountID, onChoose}: AssigneeListProps) {
    const {translate} = useLocalize();
    const user = useCurrentUserPersonalDetails();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const [searchTerm, setSearchTerm] = useState('');
    const options = getValidOptions(createOptionList(useDeferredValue(personalDetails), undefined), {
        excludeLogins: EXCLUDED,
        includeRecentReports: false,
        shouldBoldTitleByDefault: false,
    });
    const found = filterAndOrderOptions(options, searchTerm, countryCode, {excludeLogins: EXCLUDED});
    const mark = (rows: readonly OptionData[]) => rows.map(toRow).map((row) => ({...row, isSelected: row.accountID === chosenAccountID}));
    const own = searchTerm
        ? []
        : mark([getParticipantsOption({accountID: user.accountID, login: user.login ?? user.email}, personalDetails)]);
    const people = mark(found.personalDetails);
    const newcomers = mark(found.userToInvite ? [found.userToInvite] : []);
    return (
        <SelectionListWithSections
            sections={[
                {data: own.map((row) => ({...row, alternateText: translate('common.you')})), shouldShow: own.length > 0},
                {title: translate('common.contacts'), data: people, shouldShow: people.length > 0},
                {data: newcomers, shouldShow: newcomers.length > 0},
            ]}
            ListItem={ChoiceListItem}
            textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
            textInputValue={searchTerm}
            onChangeText={setSearchTerm}
            headerMessage={getHeaderMessage(people.length + own.length > 0, newcomers.length > 0, searchTerm.trim(), countryCode)}
            onSelectRow={({accountID, login, text}) => onChoose({accountID, login, displayName: text})}
            shouldSingleExecuteRowSelect
            addBottomSafeAreaPadding
        />
    );
}
