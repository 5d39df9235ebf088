/**
 * English heading, two-factor prompt and return link for security settings.
 */
export const securityPage = {
    goToSecurity: 'Go back to security page',
    subtitle: 'Enable two-factor authentication to keep your account safe.',
    title: 'Security options',
};
