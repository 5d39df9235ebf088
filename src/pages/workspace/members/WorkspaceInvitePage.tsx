import {useDeferredValue, useState} from 'react';
import {useLodex} from '@lodex';
import {ChoiceListItem} from '@src/components/SelectionList';
import {SelectionListWithSections} from '@src/components/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setWorkspaceInviteMembersDraft} from '@src/libs/actions/Policy';
import Navigation from '@src/libs/Navigation/Navigation';
import {createOptionList, filterAndOrderOptions, getHeaderMessage, getValidOptions} from '@src/libs/OptionListUtils';
import type {OptionData} from '@src/libs/OptionListUtils';
import {useWorkspace} from '../common/useWorkspace';
import {WorkspacePane} from '../common/WorkspacePane';

const toRow = ({text, alternateText, icons, login = '', accountID = CONST.DEFAULT_NUMBER_ID}: OptionData) => ({
    text,
    alternateText,
    icons,
    login,
    accountID,
    keyForList: login || String(accountID),
});
type Row = ReturnType<typeof toRow>;

/** Chooses who is invited to a workspace. */
export default function WorkspaceInvitePage() {
    const {translate} = useLocalize();
    const {params, policyID, policy} = useWorkspace();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const [searchTerm, setSearchTerm] = useState('');
    const [invitees, setInvitees] = useState<readonly Row[]>([]);

    const excludeLogins = new Set([...CONST.TALLIVO_EMAILS, ...Object.keys(policy?.employeeList ?? {})]);
    const options = getValidOptions(createOptionList(useDeferredValue(personalDetails), undefined), {
        excludeLogins,
        includeRecentReports: false,
        shouldBoldTitleByDefault: false,
    });
    const found = filterAndOrderOptions(options, searchTerm, countryCode, {excludeLogins});
    const chosenLogins = new Set(invitees.map(({login}) => login));
    const offer = (rows: readonly OptionData[]) => rows.map(toRow).filter(({login}) => !!login.trim() && !chosenLogins.has(login));
    const people = offer(found.personalDetails);
    const newcomers = found.userToInvite ? offer([found.userToInvite]) : [];
    const sections = [
        {data: invitees.map((row) => ({...row, isSelected: true})), shouldShow: invitees.length > 0},
        {title: translate('common.contacts'), data: people, shouldShow: people.length > 0},
        {data: newcomers, shouldShow: newcomers.length > 0},
    ];
    const toggle = (row: Row) => {
        setInvitees(chosenLogins.has(row.login) ? invitees.filter(({login}) => login !== row.login) : [...invitees, row]);
        setSearchTerm('');
    };
    return (
        <WorkspacePane
            testID="WorkspaceInvitePage"
            title={translate('workspace.invite.invitePeople')}
            onBackButtonPress={() => Navigation.goBack(params.backTo)}
        >
            <SelectionListWithSections<Row>
                canSelectMultiple
                sections={sections}
                ListItem={ChoiceListItem}
                textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
                textInputValue={searchTerm}
                onChangeText={setSearchTerm}
                headerMessage={getHeaderMessage(people.length > 0, newcomers.length > 0, searchTerm.trim(), countryCode)}
                onSelectRow={toggle}
                showConfirmButton
                isConfirmButtonDisabled={invitees.length === 0}
                confirmButtonText={translate('common.next')}
                onConfirm={() => {
                    setWorkspaceInviteMembersDraft(policyID, Object.fromEntries(invitees.map(({login, accountID}) => [login, accountID])));
                    Navigation.navigate(ROUTES.WORKSPACE_INVITE_MESSAGE.getRoute(policyID, params.backTo));
                }}
                addBottomSafeAreaPadding
            />
        </WorkspacePane>
    );
}
