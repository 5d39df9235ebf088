/**
 * Holds the English names of the notification frequency choices and their label.
 */
export const notificationPreferencesPage = {
    header: 'Header',
    label: 'Notify me about new messages',
    notificationPreferences: {
        always: 'Always',
        daily: 'Daily',
        hidden: 'Hidden',
        mute: 'Mute',
    },
};
