/**
 * Holds the English welcome for migrated users, with the same keys as the export of that name one
 * folder up but a longer subtitle.
 */
export const migratedUserWelcomeModal = {
    confirmText: "Let's go!",
    features: {
        chat: 'Chat on any expense to resolve questions quickly',
        search: 'More powerful search on mobile, web, and desktop',
        valetor: 'Built-in Valetor AI to help automate your expenses',
    },
    helpText: 'Try 2-min demo',
    subtitle: "It's got everything you love from our classic experience with a whole bunch of upgrades to make your life even easier:",
    title: 'Welcome to New Tallivo!',
};
