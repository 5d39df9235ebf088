import {useDeferredValue, useState} from 'react';
import {useLodex} from '@lodex';
import {HeaderWithBackButton} from '@src/components/HeaderWithBackButton';
import {FullPageNotFoundView} from '@src/components/FullPageNotFoundView';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {ChoiceListItem} from '@src/components/SelectionList';
import {SelectionListWithSections} from '@src/components/SelectionListWithSections';
import {withExistingReport} from '@src/components/withExistingReport';
import type {ReportPageProps} from '@src/components/withExistingReport';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {inviteToRoom} from '@src/libs/actions/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {createOptionList, filterAndOrderOptions, getHeaderMessage, getValidOptions} from '@src/libs/OptionListUtils';
import type {OptionData} from '@src/libs/OptionListUtils';
import {canInviteToChat, getDetailsOfAccount, getParticipantsAccountIDsForDisplay, getReportName} from '@src/libs/ReportUtils';
import {getMemberRoutes} from './memberRoutes';

const toRow = ({text, alternateText, icons, login = '', accountID = CONST.DEFAULT_NUMBER_ID}: OptionData) => ({
    text,
    alternateText,
    icons,
    login,
    accountID,
    keyForList: login || String(accountID),
});
type Row = ReturnType<typeof toRow>;

/** Brings people into a chat. */
function InvitePage({report, isArchived}: ReportPageProps) {
    const {reportID} = report;
    const {translate} = useLocalize();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useLodex(LODEXKEYS.COUNTRY_CODE);
    const [searchTerm, setSearchTerm] = useState('');
    const [invitees, setInvitees] = useState<readonly Row[]>([]);
    const routes = getMemberRoutes(report);

    const memberLogins = getParticipantsAccountIDsForDisplay(report, true, true).flatMap((id) => getDetailsOfAccount(id)?.login ?? []);
    const excludeLogins = new Set([...CONST.TALLIVO_EMAILS, ...memberLogins]);
    const options = getValidOptions(createOptionList(useDeferredValue(personalDetails), undefined), {
        excludeLogins,
        includeRecentReports: false,
        shouldBoldTitleByDefault: false,
    });
    const found = filterAndOrderOptions(options, searchTerm, countryCode, {excludeLogins});
    const chosenLogins = new Set(invitees.map(({login}) => login));
    const offer = (rows: readonly OptionData[]) => rows.map(toRow).filter(({login}) => !chosenLogins.has(login));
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
    const goBack = () => Navigation.goBack(routes.list.getRoute(reportID));
    const invite = () => {
        inviteToRoom(reportID, Object.fromEntries(invitees.map(({login, accountID}) => [login, accountID])));
        goBack();
    };
    return (
        <ScreenWrapper testID="InvitePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={!canInviteToChat(report, isArchived)} onBackButtonPress={goBack}>
                <HeaderWithBackButton title={translate('common.invite')} subtitle={getReportName(report)} onBackButtonPress={goBack} />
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
                    confirmButtonText={translate('common.invite')}
                    onConfirm={invite}
                    addBottomSafeAreaPadding
                />
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(InvitePage);
