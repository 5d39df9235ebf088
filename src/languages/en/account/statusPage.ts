/**
 * English text for setting a status, choosing when it clears and naming a vacation delegate.
 * Constant labels sit beside functions that insert names or times given by the caller.
 */
export const statusPage = {
    // Begins in lower case because it is a fragment to be placed after other text.
    asVacationDelegate: ({nameOrEmail}: {nameOrEmail: string}) => `as ${nameOrEmail}'s vacation delegate`,
    clearAfter: 'Clear after',
    clearStatus: 'Clear status',
    date: 'Date',
    message: 'Message',
    save: 'Save',
    setVacationDelegate: "Set a vacation delegate to approve reports on your behalf while you're out of office.",
    status: 'Status',
    statusExplanation:
        "Add an emoji to give your colleagues and friends an easy way to know what's going on. You can optionally add a message too!",
    time: 'Time',
    timePeriods: {
        afterToday: 'Today',
        afterWeek: 'A week',
        custom: 'Custom',
        never: 'Never',
        oneHour: '1 hour',
        thirtyMinutes: '30 minutes',
    },
    // The two names are not interchangeable: submittedToName 'Ana' with vacationDelegateName 'Ben'
    // gives 'to Ana as vacation delegate for Ben'.
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}: {submittedToName: string; vacationDelegateName: string}) =>
        `to ${submittedToName} as vacation delegate for ${vacationDelegateName}`,
    timeShouldBeAhead: 'Please choose a time at least one minute from now',
    today: 'Today',
    // The time is inserted as given, so '5:00 PM' becomes 'Until 5:00 PM'.
    untilTime: ({time}: {time: string}) => `Until ${time}`,
    untilTomorrow: 'Until tomorrow',
    vacationDelegate: 'Vacation delegate',
    vacationDelegateError: 'There was an error updating your vacation delegate.',
    // Tells the user that continuing emails the workspace admins, so the wording must match what
    // the confirm action does.
    vacationDelegateWarning: ({nameOrEmail}: {nameOrEmail: string}) =>
        `You're assigning ${nameOrEmail} as your vacation delegate. They're not on all your workspaces yet. If you choose to continue, an email will be sent to all your workspace admins to add them.`,
    whenClearStatus: 'When should we clear your status?',
};
