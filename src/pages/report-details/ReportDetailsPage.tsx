/*
 * Builds the details screen of a report: pictures, name and subtitle on top, then the promoted
 * actions, the rows for description, title and workspace, and the rows that getDetailsRows
 * chooses. The three row components get the same props as the page and render nothing where they
 * do not apply. Leaving and deleting are handed to getDetailsRows as callbacks; deleting opens a
 * dialog first, leaving does so just for the last member of a closed chat. Two state flags control
 * these dialogs, and the actions themselves run from leave and from the confirm handler.
 */
import {useState} from 'react';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItem} from '@src/components/lists/MenuItem';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {PromotedActionsBar, promotedActionBuilders} from '@src/components/reports/PromotedActionsBar';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ReportFieldFeedback} from '@src/components/reports/ReportFieldFeedback';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {leaveGroupChat, leaveRoom} from '@src/libs/actions/reports/ReportChatActions';
import {deleteTask} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    canEditReportDescription,
    canEditReportPolicy,
    canJoinChat,
    canModifyTask,
    getChatRoomSubtitle,
    getCurrentUserEmail,
    getParentReportAction,
    getParticipantsAccountIDsForDisplay,
    getPolicyName,
    getReport,
    getReportName,
    getTitleField,
    isChatRoom,
    isExpenseReport,
    isMoneyRequestReport,
    isReportArchived,
    isReportFieldDisabled,
    isRootGroupChat,
    isSelfDM,
    isTaskReport,
} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';
import {isPolicyMember} from '@src/libs/workspaces/PolicyUtils';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {SettingRow} from '@src/components/lists/SettingRow';
import {useTrackedExpenseMoves} from '@src/hooks/expenses/useTrackedExpenseMoves';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {getLinkedTransactionID, isDeletedAction, isTrackExpenseAction} from '@src/libs/reports/ReportActionsUtils';
import {getDetailsRows} from './getDetailsRows';
import {RoomHeaderAvatars} from './RoomHeaderAvatars';

/** What a room or task is for, and the way to change that. */
function DescriptionRow({report, policy, isArchived, backTo}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {reportID, description = '', parentReportID} = report;
    const isTask = isTaskReport(report);
    // The same rule as on ReportDescriptionPage, which the row opens. If the two drift apart, the
    // row can be missing for somebody who may edit, or lead a reader to a page that refuses the
    // form.
    const canDescribe = consult(() =>
        isTask ? canModifyTask(report, isReportArchived(parentReportID)) : canEditReportDescription(report, policy, isArchived),
    );
    // Somebody who may edit sees the row even while the description is empty, since it is the way
    // to the first one. A reader needs both a text and a chat room: for a report that isChatRoom
    // rejects, the row is missing even if there is a description.
    if (!canDescribe && (!description || !isChatRoom(report))) {
        return null;
    }
    return (
        <ReportFieldFeedback report={report} field="description">
            <AttachmentContext value={{type: CONST.ATTACHMENT_TYPE.ONBOARDING, reportID}}>
                <MenuItemWithTopDescription
                    title={description}
                    shouldRenderAsHTML
                    numberOfLinesTitle={5}
                    description={translate(isTask ? 'task.description' : 'reportDescriptionPage.roomDescription')}
                    pendingAction={report.pendingFields?.description}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.REPORT_DESCRIPTION.getRoute(reportID, backTo))}
                />
            </AttachmentContext>
        </ReportFieldFeedback>
    );
}

/** What an expense report is called, unless its workspace names it. */
function TitleRow({report, policy}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const field = getTitleField(policy);
    // The checks run from left to right, so isReportFieldDisabled is asked last, with a policy and
    // a field that are known to exist. The press handler relies on the same early return when it
    // reads policy.id and field.fieldID.
    if (!policy || !field || !isExpenseReport(report) || consult(() => isReportFieldDisabled(report, field, policy))) {
        return null;
    }
    return (
        <SettingRow
            label={translate('task.title')}
            value={report.reportName}
            pendingAction={report.pendingFields?.reportName}
            errors={report.errorFields?.reportName}
            onClose={() => dismissError(`${LODEXKEYS.DARUZUZION.REPORT}${report.reportID}`, {fields: ['reportName']})}
            onPress={() =>
                Navigation.navigate(
                    ROUTES.EDIT_REPORT_FIELD_REQUEST.getRoute(report.reportID, policy.id, field.fieldID, Navigation.getActiveRoute()),
                )
            }
        />
    );
}

/** The workspace that pays, and the way to another one. */
function WorkspaceRow({report, policy, backTo}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    // If either condition is false, the component returns false, which React renders as nothing.
    // The right to change the workspace is asked for money request reports only.
    return (
        isMoneyRequestReport(report) &&
        consult(() => canEditReportPolicy(report, policy)) && (
            <MenuItemWithTopDescription
                title={consult(() => getPolicyName({report, policy, returnEmptyIfNotFound: true}))}
                description={translate('workspace.common.workspace')}
                shouldShowRightIcon
                onPress={() => Navigation.goOn(ROUTES.REPORT_CHANGE_WORKSPACE.getRoute(report.reportID, backTo))}
            />
        )
    );
}

/** All about a report: who and what it is, and where it can be changed. */
function ReportDetailsPage(props: ReportPageProps) {
    const {report, policy, isArchived, backTo} = props;
    const {reportID} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [isLastMemberAsked, setIsLastMemberAsked] = useState(false);
    const [isDeletionAsked, setIsDeletionAsked] = useState(false);

    const parentAction = useParentReportAction(report);
    // Tracked means that the parent action is a track-expense action, is not deleted, and belongs
    // to a parent report that is a self DM. If one of these fails, useTrackedExpenseMoves still
    // runs, as hooks must on each render, but gets undefined in place of a transaction ID.
    const isTracked =
        isTrackExpenseAction(parentAction) && !isDeletedAction(parentAction) && isSelfDM(consult(() => getReport(report.parentReportID)));
    // The selector reduces the stored quick action to a yes or no: whether it points at this
    // report. The default covers the case where there is no value. The answer matters just for
    // leaving a group, where leaveGroupChat takes it.
    const [hasQuickAction = false] = useLodex(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, {
        selector: (quickAction) => quickAction?.chatReportID === reportID,
    });
    const [isDebugModeEnabled = false] = useLodex(LODEXKEYS.IS_DEBUG_MODE_ENABLED);
    const trackedMoves = useTrackedExpenseMoves(isTracked ? getLinkedTransactionID(parentAction) : undefined, report.parentReportID);

    // Does the actual leaving, either directly from askOrLeave or after the dialog was confirmed.
    // The flag is reset first so that the dialog closes; on the direct way it is already false and
    // nothing changes.
    const leave = () => {
        setIsLastMemberAsked(false);
        // A group takes its own action and returns here, so neither the workspace check nor
        // dismissModal below runs for it.
        if (isRootGroupChat(report)) {
            leaveGroupChat(reportID, hasQuickAction);
            return;
        }
        // Membership is read and the modal dismissed before leaveRoom is called, so the answer
        // describes the workspace as it was before leaving.
        const isOwnWorkspace = isPolicyMember(policy, getCurrentUserEmail());
        Navigation.dismissModal();
        leaveRoom(reportID, isOwnWorkspace);
    };
    const askOrLeave = () => {
        // Nobody comes back into these without somebody who invites them
        const isClosed = isRootGroupChat(report) || report.visibility === CONST.REPORT.VISIBILITY.PRIVATE;
        // The participants are counted only in closed chats. With one left the dialog opens; with
        // two, the user leaves at once, and so does the last one in a room that is not private.
        const isLast = isClosed && getParticipantsAccountIDsForDisplay(report, false, true).length === 1;
        if (isLast) {
            setIsLastMemberAsked(true);
        } else {
            leave();
        }
    };
    const subtitle = consult(() => getChatRoomSubtitle(report, false, isArchived));
    // Decides the first of the two promoted actions: join for somebody who can still join,
    // otherwise pin. Share follows in both cases.
    const canJoin = consult(() => canJoinChat(report, getParentReportAction(report), policy, isArchived));
    const {join, pin, share} = promotedActionBuilders;
    return (
        <ScreenWrapper testID="ReportDetailsPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={translate('common.details')} onBackButtonPress={() => Navigation.goBack(backTo)} />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <View style={[styles.alignItemsCenter, styles.ph5, styles.pt2, styles.pb5]}>
                    <RoomHeaderAvatars {...props} />
                    <Text
                        role="heading"
                        aria-level={2}
                        numberOfLines={3}
                        style={[styles.textHeadline, styles.textAlignCenter, styles.breakWord, styles.mt4]}
                    >
                        {consult(() => getReportName(report))}
                    </Text>
                    {!!subtitle && <Text style={[styles.textLabelSupporting, styles.textAlignCenter, styles.mt1]}>{subtitle}</Text>}
                </View>
                <PromotedActionsBar promotedActions={[canJoin ? join(report) : pin(report), share(report, backTo)]} />
                <DescriptionRow {...props} />
                <TitleRow {...props} />
                <WorkspaceRow {...props} />
                {consult(() =>
                    getDetailsRows({
                        report,
                        policy,
                        isArchived,
                        backTo,
                        trackedMoves,
                        isDebugModeEnabled,
                        onLeave: askOrLeave,
                        // Pressing the row opens the dialog and deletes nothing yet; deleteTask
                        // waits for the confirmation.
                        onDelete: () => setIsDeletionAsked(true),
                    }),
                ).map(({key, translationKey, subtitle: rightLabel, action, ...row}) => (
                    <MenuItem key={key} {...row} title={translate(translationKey)} rightLabel={rightLabel} onPress={action} />
                ))}
            </ScrollView>
            <ConfirmModal
                danger
                isVisible={isLastMemberAsked}
                title={translate('groupChat.lastMemberTitle')}
                prompt={translate('groupChat.lastMemberWarning')}
                confirmText={translate('common.leave')}
                cancelText={translate('common.cancel')}
                onConfirm={leave}
                onCancel={() => setIsLastMemberAsked(false)}
            />
            <ConfirmModal
                danger
                isVisible={isDeletionAsked}
                title={translate('common.areYouSure')}
                confirmText={translate('common.delete')}
                cancelText={translate('common.cancel')}
                onConfirm={() => {
                    // The flag has to be cleared here as well as on cancelling, because the
                    // visibility of the dialog follows this state alone.
                    setIsDeletionAsked(false);
                    deleteTask(report);
                }}
                onCancel={() => setIsDeletionAsked(false)}
            />
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportDetailsPage);
