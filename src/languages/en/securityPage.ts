export const securityPage = {
    goToSecurity: 'Go to security',
    subtitle: 'Enable two-factor authentication to keep your account safe.',
    title: 'Security options',
};
