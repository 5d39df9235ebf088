/*
 * Lets the user pick one of three notification preferences for a report through ChoicePage. The
 * current preference is read once and used three times: as the marked choice, for the hidden check
 * and as the earlier value sent with an update. A pick is saved first and then leaves for the
 * details page.
 */
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {updateNotificationPreference} from '@src/libs/actions/reports/ReportChatActions';
import {
    getReportNotificationPreference,
    goBackToDetailsPage,
    isArchivedNonExpenseReport,
    isHiddenForCurrentUser,
    isMoneyRequestReport,
    isSelfDM,
} from '@src/libs/reports/ReportUtils';
import {ChoicePage} from './ChoicePage';

/**
 * Each of these values is also the end of a translation key, so a further choice needs its own
 * text.
 */
const {ALWAYS, DAILY, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** How the user hears of new messages. */
function NotificationPreferencePage({report, isArchived, backTo}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const current = consult(() => getReportNotificationPreference(report));
    // A money request report keeps this page even when it is hidden for the user; other hidden
    // reports show the not-found view.
    const isHidden = consult(() => isHiddenForCurrentUser(current)) && !isMoneyRequestReport(report);
    const goBack = () => goBackToDetailsPage(report, backTo);
    return (
        <ChoicePage
            testID="NotificationPreferencePage"
            title={translate('notificationPreferencesPage.header')}
            choices={[MUTE, DAILY, ALWAYS].map((value) => ({
                value,
                text: translate(`notificationPreferencesPage.notificationPreferences.${value}`),
            }))}
            value={current}
            isNotFound={isArchivedNonExpenseReport(report, isArchived) || isSelfDM(report) || isHidden}
            onChoose={(preference) => {
                updateNotificationPreference(report.reportID, current, preference);
                goBack();
            }}
            onBackButtonPress={goBack}
        />
    );
}

export default withExistingReport(NotificationPreferencePage);
