/** What the local service plays in place of outside companies. */
export const trialProviders = {
    bankLogin: {
        title: 'Trial bank login',
        notice: 'This is a trial. No real bank is contacted, and the accounts are made up.',
        chooseBank: 'Choose a bank',
        logIn: 'Log in',
    },
    identityCheck: {
        title: 'Trial identity check',
        notice: 'This is a trial. No document or face is captured or checked: you choose how the check ends.',
        chooseOutcome: 'How should the check end?',
        passed: 'My identity is confirmed',
        unreadable: "My ID can't be read",
        pending: 'Somebody has to review it',
        failed: "My identity can't be confirmed",
        finish: 'Finish check',
    },
    // Both values are number endings that steer the trial, not a number somebody typed. They are
    // strings, so leading zeros survive, and they are only printed here: the code that reacts to
    // these endings must be given the same ones, or the hint misleads. With fullSSN "0012" the
    // notice says that a number ending in 0012 is asked for in full.
    ssnNotice: ({fullSSN, questions}: {fullSSN: string; questions: string}) =>
        `This is a trial, and nobody is looked up. Make up a number: one ending in ${fullSSN} is asked for in full, one ending in ${questions} leads to further questions.`,
    fail: 'Simulate an error',
    leave: 'Leave',
};
