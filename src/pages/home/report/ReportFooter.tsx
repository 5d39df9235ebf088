/*
 * Picks what stands below a conversation: the composer, or a footer that says why nothing can be
 * written. The checks form a ladder in which the first match returns, so their order decides what
 * a user sees when several reasons hold. An anonymous user in an archived chat, for example, gets
 * the anonymous footer. The composer comes last, after every reason against it has been ruled out.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Text} from '@src/components/controls/Text';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useIsAnonymousUser} from '@src/hooks/people/useIsAnonymousUser';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {
    canUserPerformWriteAction,
    getArchivedChatAbove,
    getParticipantsAccountIDsForDisplay,
    hasClosedAccount,
    isArchivedNonExpenseReport,
    isOneOnOneChat,
    isSystemChat,
    isValetorChatReport,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {ReportActionCompose} from './composer/ReportActionCompose';
import {AnonymousReportFooter} from './footer/AnonymousReportFooter';
import {ArchivedReportFooter} from './footer/ArchivedReportFooter';
import {BlockedReportFooter} from './footer/BlockedReportFooter';
import {ClosedAccountFooter} from './footer/ClosedAccountFooter';
import {FooterBanner} from './footer/FooterBanner';
import {SystemChatReportFooterMessage} from './footer/SystemChatReportFooterMessage';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';

/** Where something can be said, or why it can't. */
export function ReportFooter({report}: {report: Report}) {
    // All hooks run before the first return, since React needs the same hooks in the same order on
    // each render.
    const {translate} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isAnonymous = useIsAnonymousUser();
    // The selector narrows the session to the account's ID, which becomes part of the composer's
    // key: account 7 in report 42 gives 7_42, and another account mounts a new composer.
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.accountID});
    const isArchived = useReportIsArchived(report.reportID);
    const [blockedUntil] = useLodex(LODEXKEYS.NVP_BLOCKED_FROM_CHAT);
    const [blockedFromValetor] = useLodex(LODEXKEYS.NVP_BLOCKED_FROM_VALETOR);
    // The default covers a value that was not stored yet, so the field is there from the start.
    const [shouldShowComposeInput = true] = useLodex(LODEXKEYS.SHOULD_SHOW_COMPOSE_INPUT);

    if (isAnonymous) {
        return <AnonymousReportFooter report={report} isSmallSizeLayout={isSmallScreenWidth} />;
    }
    // The footer is given the chat that is archived, which may be one above this report rather
    // than the report itself.
    const archivedChat = isArchivedNonExpenseReport(report, isArchived) ? report : consult(() => getArchivedChatAbove(report));
    if (archivedChat) {
        return <ArchivedReportFooter report={archivedChat} />;
    }
    // Outside one-on-one chats the list is empty, so partnerID is undefined and the closed-account
    // check is skipped.
    const [partnerID] = consult(() => (isOneOnOneChat(report) ? getParticipantsAccountIDsForDisplay(report) : []));
    if (partnerID && consult(() => hasClosedAccount(partnerID))) {
        return <ClosedAccountFooter accountID={partnerID} />;
    }
    // The second end counts in a Valetor chat alone; elsewhere the entry is false, and the test
    // below skips it. Ends are compared with the current time as they stand, so both must be in
    // the same sortable format. An end equal to now no longer blocks.
    const blockEnds = [blockedUntil, consult(() => isValetorChatReport(report)) && blockedFromValetor?.expiresAt];
    if (blockEnds.some((end) => end && end > DateUtils.getDBTime())) {
        return <BlockedReportFooter />;
    }
    if (isSystemChat(report)) {
        return <SystemChatReportFooterMessage />;
    }
    if (!consult(() => canUserPerformWriteAction(report, isArchived))) {
        return (
            <FooterBanner>
                <Text>{translate('adminOnlyCanPost')}</Text>
            </FooterBanner>
        );
    }
    // No text goes on in the name of somebody else, to whose account another window has moved
    const key = `${accountID}_${report.reportID}`;
    // A narrow window has no room for two fields while a message is being edited
    return shouldShowComposeInput || !isSmallScreenWidth ? <ReportActionCompose key={key} report={report} /> : null;
}
