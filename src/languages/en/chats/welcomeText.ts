/**
 * Gives the short line that invites a newcomer to begin.
 */
export const welcomeText = {
    getStarted: 'Get started below.',
};
