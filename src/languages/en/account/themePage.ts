/**
 * English text for picking a theme. Each theme key wraps its label in an object, so callers read
 * themes.dark.label rather than themes.dark.
 */
export const themePage = {
    chooseThemeBelowOrSync: 'Choose a theme below, or sync with your device settings.',
    theme: 'Theme',
    themes: {
        dark: {
            label: 'Dark',
        },
        light: {
            label: 'Light',
        },
        system: {
            label: 'Use device settings',
        },
    },
};
