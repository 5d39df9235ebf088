/**
 * Holds the English heading texts for the keyboard shortcuts page.
 */
export const keyboardShortcutsPage = {
    subtitle: 'Subtitle',
    title: 'Title',
};
