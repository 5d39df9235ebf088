/**
 * Supplies the English texts for locking an account, from the question and its consequences to the
 * unlock label. The descriptions state effects on cards and domains, so they must be kept in line
 * with what locking really does.
 */
export const lockAccountPage = {
    areYouSure: 'Are you sure you want to lock your Tallivo account?',
    compromisedDescription:
        'Notice something off with your account? Reporting it will immediately lock your account, block new Tallivo Card transactions, and prevent any account changes.',
    domainAdminsDescription: 'For domain admins: This also pauses all Tallivo Card activity and admin actions across your domain(s).',
    lockAccount: 'Lock account',
    onceLocked: 'Once locked, your account will be restricted pending an unlock request and a security review',
    reportSuspiciousActivity: 'Report suspicious activity',
    unlockAccount: 'Unlock account',
};
