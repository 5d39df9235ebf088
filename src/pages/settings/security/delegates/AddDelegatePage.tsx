import {useDeferredValue} from 'react';
import {useLodex} from '@lodex';
import {ChoiceListItem} from '@src/components/SelectionList';
import {SelectionListWithSections} from '@src/components/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useDebouncedState} from '@src/hooks/useDebouncedState';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {createOptionList, filterAndOrderOptions, getHeaderMessage, getValidOptions} from '@src/libs/OptionListUtils';
import type {OptionData} from '@src/libs/OptionListUtils';
import {DelegatePage} from './DelegatePage';
import {listDelegates} from './listDelegates';

const toRow = ({text, alternateText, icons, login = '', accountID}: OptionData) => ({
    text,
    alternateText,
    icons,
    login,
    keyForList: login || String(accountID),
});

/** Whom to let into the account: anybody but the service's own addresses and those who are in already. */
export default function AddDelegatePage() {
    const {translate} = useLocalize();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [delegatedAccess] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.delegatedAccess});
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const [searchTerm, debouncedSearchTerm, setSearchTerm] = useDebouncedState('');

    const excludeLogins = new Set([...CONST.TALLIVO_EMAILS, ...listDelegates(delegatedAccess).map(({email}) => email.toLowerCase())]);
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
        <DelegatePage
            testID="AddDelegatePage"
            title={translate('delegate.addSidekar')}
            onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS_SECURITY)}
        >
            <SelectionListWithSections
                sections={sections}
                ListItem={ChoiceListItem}
                textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
                textInputValue={searchTerm}
                onChangeText={setSearchTerm}
                headerMessage={getHeaderMessage(people.length > 0, !!userToInvite, debouncedSearchTerm.trim(), countryCode)}
                onSelectRow={({login}) => Navigation.navigate(ROUTES.SETTINGS_DELEGATE_ROLE.getRoute(login))}
                shouldSingleExecuteRowSelect
                addBottomSafeAreaPadding
            />
        </DelegatePage>
    );
}
