/**
 * Holds the English phrases for how a violation was manually settled.
 */
export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'resolved the duplicate',
    },
    rter: {
        manual: 'marked this receipt as cash',
    },
};
