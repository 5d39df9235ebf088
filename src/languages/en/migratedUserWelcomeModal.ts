/**
 * Holds the English welcome for migrated users; the export of the same name under onboarding
 * differs only in its subtitle.
 */
export const migratedUserWelcomeModal = {
    confirmText: "Let's go!",
    features: {
        chat: 'Chat on any expense to resolve questions quickly',
        search: 'More powerful search on mobile, web, and desktop',
        valetor: 'Built-in Valetor AI to help automate your expenses',
    },
    helpText: 'Try 2-min demo',
    subtitle: 'The automation you know, now with chat on every expense:',
    title: 'Welcome to New Tallivo!',
};
