/*
 * Offers the roles of a report as a single-choice list for one member and stores the choice. The
 * member is looked up by the accountID from the props, and the row of the present role is marked
 * and focused at first. Picking a row hands the role to updateGroupChatMemberRoles and leads back
 * to the details of that member. If there is no such member, or the user may not change roles, the
 * not-found view is shown.
 */
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {updateGroupChatMemberRoles} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {canChangeRoles} from '@src/libs/reports/ReportUtils';

/** Makes a member of a group an admin of it, or takes that back. */
function ReportParticipantRoleSelectionPage({report, accountID, backTo}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    // Stays undefined when the report has no participants or none with this accountID. That alone
    // is enough for the not-found view, and it is why the role is read with member?.role below.
    const member = report.participants?.[accountID];
    // The role serves as the key too, which lets initiallyFocusedItemKey find the row by the role
    // of the member. A new value in CONST.REPORT.ROLE becomes a row by itself, but needs a
    // translation under 'common.'.
    const roles = Object.values(CONST.REPORT.ROLE).map((role) => ({
        role,
        keyForList: role,
        text: translate(`common.${role}`),
        isSelected: role === member?.role,
    }));
    const goBack = () => Navigation.goBack(ROUTES.REPORT_PARTICIPANTS_DETAILS.getRoute(report.reportID, accountID, backTo));
    return (
        <ScreenWrapper testID="ReportParticipantRoleSelectionPage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={!member || !consult(() => canChangeRoles(report))} onBackButtonPress={goBack}>
                <HeaderWithBackButton title={translate('common.role')} onBackButtonPress={goBack} />
                <SelectionList
                    data={roles}
                    ListItem={SingleSelectListItem}
                    initiallyFocusedItemKey={member?.role}
                    shouldSingleExecuteRowSelect
                    onSelectRow={({role}) => {
                        updateGroupChatMemberRoles(report.reportID, [accountID], role);
                        goBack();
                    }}
                />
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportParticipantRoleSelectionPage);
