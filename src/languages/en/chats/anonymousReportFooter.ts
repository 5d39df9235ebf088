/**
 * English tagline inviting anonymous readers to join the discussion.
 */
export const anonymousReportFooter = {
    logoTagline: 'Join the discussion.',
};
