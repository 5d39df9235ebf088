import {useDeferredValue} from 'react';
import {useLodex} from '@lodex';
import {ChoiceListItem} from '@src/components/SelectionList';
import {SelectionListWithSections} from '@src/components/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDebouncedState} from '@src/hooks/useDebouncedState';
import {useLocalize} from '@src/hooks/useLocalize';
import {createOptionList, filterAndOrderOptions, getHeaderMessage, getValidOptions} from '@src/libs/OptionListUtils';
import type {OptionData} from '@src/libs/OptionListUtils';

interface PersonListProps {
    /** Who is not offered, beside the service's own addresses. */
    excludedLogins: readonly string[];
    onSelect: (login: string) => void;
}

const toRow = ({text, alternateText, icons, login = '', accountID}: OptionData) => ({
    text,
    alternateText,
    icons,
    login,
    keyForList: login || String(accountID),
});

/** Anybody that the user knows, or whose address is typed in full. */
export function PersonList({excludedLogins, onSelect}: PersonListProps) {
    const {translate} = useLocalize();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const [searchTerm, debouncedSearchTerm, setSearchTerm] = useDebouncedState('');

    const excludeLogins = new Set([...CONST.TALLIVO_EMAILS, ...excludedLogins.map((login) => login.toLowerCase())]);
    const options = getValidOptions(createOptionList(useDeferredValue(personalDetails), undefined), {
        excludeLogins,
        includeRecentReports: false,
        shouldBoldTitleByDefault: false,
    });
    const {personalDetails: people, userToInvite} = filterAndOrderOptions(options, debouncedSearchTerm, countryCode, {excludeLogins});
    const sections = [
        {title: translate('common.contacts'), data: people.map(toRow), shouldShow: people.length > 0},
        {data: userToInvite ? [toRow(userToInvite)] : [], shouldShow: !!userToInvite},
    ];
    return (
        <SelectionListWithSections
            sections={sections}
            ListItem={ChoiceListItem}
            textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
            textInputValue={searchTerm}
            onChangeText={setSearchTerm}
            headerMessage={getHeaderMessage(people.length > 0, !!userToInvite, debouncedSearchTerm.trim(), countryCode)}
            onSelectRow={({login}) => onSelect(login)}
            shouldSingleExecuteRowSelect
            addBottomSafeAreaPadding
        />
    );
}
