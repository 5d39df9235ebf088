/**
 * Holds the fixed English title, subtitle and return link for security options.
 */
export const securityPage = {
    goToSecurity: 'Go back to the security page',
    subtitle: 'Enable two-factor authentication to keep your account safe.',
    title: 'Security options',
};
