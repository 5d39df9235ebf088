/**
 * Names the choices for message notifications; the key "always" is shown to readers as
 * "Immediately".
 */
export const notificationPreferencesPage = {
    header: 'Notification preferences',
    label: 'Notify me about new messages',
    notificationPreferences: {
        always: 'Immediately',
        daily: 'Daily',
        hidden: 'Hidden',
        mute: 'Mute',
    },
};
