export const themePage = {
    chooseThemeBelowOrSync: 'Choose a theme below, or sync with your device settings.',
    theme: 'Theme',
    themes: {
        dark: {
            label: 'Label',
        },
        light: {
            label: 'Label',
        },
        system: {
            label: 'Label',
        },
    },
};
