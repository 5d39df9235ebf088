/*
 * Lets a user choose people and adds them to a chat. The wrapper supplies the report, and the page
 * passes the logins of the present members to the list along with the chat's name. Confirming
 * sends the invitations, returns to the member list and then announces that it is done. Users who
 * may not invite get a not-found view instead.
 */
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {InviteList} from '@src/components/people/InviteList';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {withSharedReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {inviteToRoom} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {canInviteToChat, getDetailsOfAccount, getParticipantsAccountIDsForDisplay, getReportName} from '@src/libs/reports/ReportUtils';
import {getMemberRoutes} from './memberRoutes';

/** Brings people into a chat. */
function InvitePage({report, isArchived, backTo}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    // The member list has more than one possible route, so it is looked up from the report. The
    // back button and a finished invitation share this way out.
    const goBack = () => Navigation.goBack(getMemberRoutes(report).list.getRoute(report.reportID, backTo));
    // For memberLogins, flatMap drops participants whose details or login are unknown: the empty
    // array adds no entry, where map would leave a hole in the list.
    return (
        <ScreenWrapper testID="InvitePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={!consult(() => canInviteToChat(report, isArchived))} onBackButtonPress={goBack}>
                <HeaderWithBackButton
                    title={translate('common.invite')}
                    subtitle={consult(() => getReportName(report))}
                    onBackButtonPress={goBack}
                />
                <InviteList
                    memberLogins={consult(() =>
                        getParticipantsAccountIDsForDisplay(report, true, true).flatMap((id) => getDetailsOfAccount(id)?.login ?? []),
                    )}
                    placeName={consult(() => getReportName(report))}
                    confirmButtonText={translate('common.invite')}
                    onConfirm={(invitees) => {
                        inviteToRoom(report.reportID, invitees);
                        goBack();
                        announceDone();
                    }}
                />
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withSharedReport(InvitePage);
