/*
 * Lists a report's name, notification preference, write capability and visibility, each leading to
 * the page that edits it. The rows are first described as plain data with two separate flags:
 * isShown decides whether a row appears, canChange whether it can be pressed. The shown ones are
 * then turned into menu items. Rows with a field name also show that field's pending state and are
 * wrapped in its feedback.
 */
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ReportFieldFeedback} from '@src/components/reports/ReportFieldFeedback';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    canChangeVisibility,
    canRenameChat,
    getReportName,
    getReportNotificationPreference,
    isArchivedNonExpenseReport,
    isChatRoom,
    isGroupChat,
    isSelfDM,
    mayChangeWriteCapability,
} from '@src/libs/reports/ReportUtils';

/** The settings of a report, each with its value. What the user can't change stands there to be read. */
function ReportSettingsPage({report, policy, isArchived, backTo}: ReportPageProps) {
    // The default matters even for reports whose write capability row stays hidden, because every
    // row's title is translated before the rows are filtered. Without it the translation key would
    // end in "undefined".
    const {reportID, visibility, writeCapability = CONST.REPORT.WRITE_CAPABILITIES.ALL, pendingFields} = report;
    const {translate} = useLocalize();
    const consult = useRule();
    // Decides the wording of the first row and whether the two room-only rows can appear.
    const isRoom = isChatRoom(report);
    // Takes a route and returns the press handler, so the navigation happens on the press and not
    // while the rows are drawn. The same backTo is handed on to the page that opens.
    const open = (route: {getRoute: (id: string, backTo?: string) => string}) => () =>
        Navigation.navigate(route.getRoute(reportID, backTo));
    // A group that isn't a chat room gets two rows, name and notifications. A chat room gets these
    // and the write capability, and visibility as a fourth if it has one. The notification row has
    // no field, so it takes no pending state from the report. Visibility is tested before it is
    // translated, since the title is worked out for hidden rows too.
    const rows = consult(() => [
        {
            isShown: isRoom || isGroupChat(report),
            canChange: canRenameChat(report, policy, isArchived),
            description: translate(isRoom ? 'newRoomPage.roomName' : 'newRoomPage.groupName'),
            title: getReportName(report),
            field: 'reportName' as const,
            route: ROUTES.REPORT_SETTINGS_NAME,
        },
        {
            isShown: true,
            canChange: true,
            description: translate('notificationPreferencesPage.label'),
            title: translate(`notificationPreferencesPage.notificationPreferences.${getReportNotificationPreference(report)}`),
            route: ROUTES.REPORT_SETTINGS_NOTIFICATION_PREFERENCES,
        },
        {
            isShown: isRoom,
            canChange: mayChangeWriteCapability(report, policy, isArchived),
            description: translate('writeCapabilityPage.label'),
            title: translate(`writeCapabilityPage.writeCapability.${writeCapability}`),
            field: 'writeCapability' as const,
            route: ROUTES.REPORT_SETTINGS_WRITE_CAPABILITY,
        },
        {
            isShown: isRoom && !!visibility,
            canChange: canChangeVisibility(report, policy, isArchived),
            description: translate('newRoomPage.visibility'),
            title: visibility && translate(`newRoomPage.visibilityOptions.${visibility}`),
            field: 'visibility' as const,
            route: ROUTES.REPORT_SETTINGS_VISIBILITY,
        },
    ]);
    const goBack = () => Navigation.goBack(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID, backTo));
    return (
        <ScreenWrapper testID="ReportSettingsPage">
            <FullPageNotFoundView
                shouldShow={isArchivedNonExpenseReport(report, isArchived) || isSelfDM(report)}
                onBackButtonPress={goBack}
            >
                <HeaderWithBackButton title={translate('common.settings')} onBackButtonPress={goBack} />
                {rows
                    .filter(({isShown}) => isShown)
                    .map(({isShown: _isShown, canChange, route, field, ...row}) => {
                        // By now isShown, canChange, route and field have been taken out of the
                        // row, so the spread passes on just the description and the title. A row
                        // that can't be changed loses both its press and its arrow.
                        const item = (
                            <MenuItemWithTopDescription
                                key={route.route}
                                {...row}
                                pendingAction={field && pendingFields?.[field]}
                                interactive={canChange}
                                shouldShowRightIcon={canChange}
                                onPress={open(route)}
                            />
                        );
                        // Either the wrapper or the bare item ends up as the element in the list,
                        // which is why both carry the route as their key.
                        return field ? (
                            <ReportFieldFeedback key={route.route} report={report} field={field}>
                                {item}
                            </ReportFieldFeedback>
                        ) : (
                            item
                        );
                    })}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportSettingsPage);
