/**
 * Supplies English wording for what a report is waiting on. The eta entries are lower-case phrases
 * meant to sit inside a sentence, while the message entries are mostly functions that join the
 * caller's values with single spaces.
 */
export const nextStep = {
    eta: {
        endOfTrip: 'at the end of your trip',
        endOfWeek: 'on Sunday',
        lastBusinessDayOfMonth: 'on the last business day of the month',
        lastDayOfMonth: 'on the last day of the month',
        semiMonthly: 'on the 1st and 16th of each month',
        shortly: 'shortly',
        today: 'later today',
    },
    message: {
        noFurtherAction: 'No further action required!',
        // The eta argument is inserted as given, not looked up among the eta phrases above, so the
        // caller passes finished text.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}: {actor: string; actorType: string; eta: string; etaType: string}) =>
            `Waiting for automatic submit ${actor} ${actorType} ${eta} ${etaType}`,
        // Names no actor, unlike the other functions here, since only the timing varies.
        waitingForPayment: ({eta, etaType}: {eta: string; etaType: string}) => `Waiting for payment ${eta} ${etaType}`,
        waitingForPolicyBankAccount: ({actor, actorType}: {actor: string; actorType: string}) =>
            `Waiting for policy bank account ${actor} ${actorType}`,
        waitingForSubmitterAccount: ({actor, actorType}: {actor: string; actorType: string}) =>
            `Waiting for submitter account ${actor} ${actorType}`,
        waitingToAddTransactions: ({actor, actorType}: {actor: string; actorType: string}) =>
            `Waiting to add transactions ${actor} ${actorType}`,
        waitingToApprove: ({actor, actorType}: {actor: string; actorType: string}) => `Waiting to approve ${actor} ${actorType}`,
        waitingToFixIssues: ({actor, actorType}: {actor: string; actorType: string}) => `Waiting to fix issues ${actor} ${actorType}`,
        waitingToPay: ({actor, actorType}: {actor: string; actorType: string}) => `Waiting to pay ${actor} ${actorType}`,
    },
};
