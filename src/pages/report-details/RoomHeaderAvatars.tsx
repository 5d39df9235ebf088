/*
 * Shows the picture of a report in one of three forms: a picker to change it, a button that opens
 * it, or plain avatars. RoomHeaderAvatars wraps Avatars in the feedback for the avatar field, so
 * the feedback is in place whichever form is chosen.
 */
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ChatAvatarPicker} from '@src/components/reports/ChatAvatarPicker';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {ReportFieldFeedback} from '@src/components/reports/ReportFieldFeedback';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {updatePolicyRoomAvatar} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    canUserPerformWriteAction,
    getReportName,
    isChatRoom,
    isChatThread,
    isRootGroupChat,
    isUserCreatedPolicyRoom,
    shouldReportShowSubscript,
} from '@src/libs/reports/ReportUtils';

/** The picture of a report. Whoever writes in a group, or in a room that somebody made, may change it. */
function Avatars({report, isArchived}: ReportPageProps) {
    const {reportID, avatarUrl, pendingFields} = report;
    const {translate} = useLocalize();
    const consult = useRule();
    const view = () => Navigation.navigate(ROUTES.REPORT_AVATAR.getRoute(reportID));
    // A thread does not count as a room here, even if isChatRoom accepts it, so its avatars are
    // not wrapped in the button that opens the picture.
    const isRoom = isChatRoom(report) && !isChatThread(report);
    // The right to write is asked only after the kind of report fits, and it takes isArchived into
    // account. A room that fails it falls through to the button below, so its picture can still be
    // opened; a report that is no room gets plain avatars.
    if (
        (isRootGroupChat(report) || (isRoom && isUserCreatedPolicyRoom(report))) &&
        consult(() => canUserPerformWriteAction(report, isArchived))
    ) {
        return (
            <ChatAvatarPicker
                source={avatarUrl}
                groupName={consult(() => getReportName(report))}
                reportID={reportID}
                pendingAction={pendingFields?.avatar}
                onChange={(file) => updatePolicyRoomAvatar(reportID, file)}
                onView={view}
            />
        );
    }
    // With a subscript the stacking option is left undefined; otherwise the avatars are stacked
    // side by side, at most three in a row.
    const avatars = (
        <ReportActionAvatars
            reportID={reportID}
            size={CONST.AVATAR_SIZE.X_LARGE}
            horizontalStacking={
                consult(() => shouldReportShowSubscript(report, isArchived)) ? undefined : {maxAvatarsInRow: 3, overlapDivider: 4}
            }
        />
    );
    return isRoom ? (
        <PressableWithoutFeedback role={CONST.ROLE.BUTTON} accessibilityLabel={translate('avatarWithImagePicker.viewPhoto')} onPress={view}>
            {avatars}
        </PressableWithoutFeedback>
    ) : (
        avatars
    );
}

/** The picture, and what went wrong with a new one: also for somebody who may no longer change it. */
export function RoomHeaderAvatars(props: ReportPageProps) {
    return (
        <ReportFieldFeedback report={props.report} field="avatar">
            <Avatars {...props} />
        </ReportFieldFeedback>
    );
}
