/**
 * Holds the English tooltip copy for guiding a new user through the product. Strings shown as
 * tooltips wrap their text in a tooltip tag, mark the key phrase as strong, and may force a line
 * break with \n. tryItOut carries no tag, so it reads as a plain label.
 */
export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Access your <strong>Sidekar accounts</strong> here</tooltip>',
    outstandingFilter: '<tooltip>Filter for expenses\nthat <strong>need approval</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Rename your saved searches</strong> here!</tooltip>',
    scanTestDriveTooltip: '<tooltip>Send this receipt to\n<strong>complete the test drive!</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>Now, <strong>submit your expense</strong> and watch the\nmagic happen!</tooltip>',
        main: '<tooltip><strong>Scan our test receipt</strong> to see how it works!</tooltip>',
        manager: '<tooltip>Choose our <strong>test manager</strong> to try it out!</tooltip>',
        tryItOut: 'Try it out',
    },
    valetorLHNGBR: '<tooltip>Get started <strong>here!</strong></tooltip>',
};
