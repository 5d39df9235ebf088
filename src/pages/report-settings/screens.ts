import SCREENS from '@src/constants/SCREENS';

/** How a report is called, who finds it, who writes in it, and what the user hears of it. */
export const reportSettingsPages = {
    [SCREENS.REPORT_SETTINGS.ROOT]: () => import('./ReportSettingsPage'),
    [SCREENS.REPORT_SETTINGS.NAME]: () => import('./ReportNamePage'),
    [SCREENS.REPORT_SETTINGS.NOTIFICATION_PREFERENCES]: () => import('./NotificationPreferencePage'),
    [SCREENS.REPORT_SETTINGS.WRITE_CAPABILITY]: () => import('./WriteCapabilityPage'),
    [SCREENS.REPORT_SETTINGS.VISIBILITY]: () => import('./VisibilityPage'),
};
