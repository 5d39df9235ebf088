/**
 * English tagline text for the footer of an anonymous report.
 */
export const anonymousReportFooter = {
    logoTagline: 'Logo tagline',
};
