/** Who has to act: the reader, a member by name, or whichever admin gets to it. */
type Actor = {actor?: string; actorType: string};

/** When it happens: a date, or a phrase such as "later today" that stands by itself. */
type Eta = {eta?: string; etaType?: string};

/**
 * Builds "Waiting for … to …" around a task, which must be a bare verb phrase such as "add
 * expenses". The actor's name is used only for "otherUser"; the other kinds ignore it.
 */
function waitingFor({actor = '', actorType}: Actor, task: string) {
    switch (actorType) {
        case 'currentUser':
            return `Waiting for <strong>you</strong> to ${task}.`;
        case 'otherUser':
            return `Waiting for <strong>${actor}</strong> to ${task}.`;
        case 'unspecifiedAdmin':
            return `Waiting for an admin to ${task}.`;
        // An unrecognised kind of actor gives an empty string, so callers must be ready for a step
        // with no text.
        default:
            return '';
    }
}

/**
 * Returns the time with its own leading space, so a caller can put the result directly before a
 * full stop. Without a time nothing is added, and the sentence closes with no stray space.
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    if (!eta) {
        return '';
    }
    // Only a date needs the preposition: "on" with 2024-01-31 gives " on 2024-01-31". Phrases such
    // as "on Sunday" or "shortly" already read correctly alone, and adding one would give "on on
    // Sunday".
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

/**
 * The phrases under "eta" are written to be passed back in as the "eta" of a message, with an
 * etaType other than "dateTime".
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
        // Needs its own switch because the expenses are the subject here, which calls for
        // possessives: "your", "Ann's", "an admin's". waitingFor can't produce those.
        waitingForAutomaticSubmit: ({actor = '', actorType, eta, etaType}: Actor & Eta) => {
            // Worked out before the switch so that the three wordings share the same ending.
            const suffix = whenText('on', eta, etaType);
            switch (actorType) {
                case 'currentUser':
                    return `Waiting for <strong>your</strong> expenses to automatically submit${suffix}.`;
                case 'otherUser':
                    return `Waiting for <strong>${actor}'s</strong> expenses to automatically submit${suffix}.`;
                case 'unspecifiedAdmin':
                    return `Waiting for an admin's expenses to automatically submit${suffix}.`;
                default:
                    return '';
            }
        },
        // Uses "by" where automatic submission uses "on", since the date is a deadline. The
        // default argument allows a call with nothing, giving "Waiting for payment to complete."
        waitingForPayment: ({eta, etaType}: Eta = {}) => `Waiting for payment to complete${whenText('by', eta, etaType)}.`,
        // From here on the messages differ only in the task they hand to waitingFor; for the
        // current user this one begins "Waiting for you to finish setting up", with "you" in bold.
        waitingForPolicyBankAccount: (actor: Actor) => waitingFor(actor, 'finish setting up a business bank account'),
        waitingForSubmitterAccount: (actor: Actor) => waitingFor(actor, 'add a bank account'),
        waitingToAddTransactions: (actor: Actor) => waitingFor(actor, 'add expenses'),
        waitingToApprove: (actor: Actor) => waitingFor(actor, 'approve expenses'),
        waitingToFixIssues: (actor: Actor) => waitingFor(actor, 'fix the issue(s)'),
        waitingToPay: (actor: Actor) => waitingFor(actor, 'pay expenses'),
        waitingToSubmit: (actor: Actor) => waitingFor(actor, 'submit expenses'),
    },
    selfApproval:
        "Oops! Looks like you're submitting to <next-step-email>yourself</next-step-email>. Approving your own reports is <next-step-email>forbidden</next-step-email> by your workspace. Please submit this report to someone else or contact your admin to change the person you submit to.",
    strictRules: 'Waiting for you to fix the issues. Your admins have restricted submission of expenses with violations.',
};
