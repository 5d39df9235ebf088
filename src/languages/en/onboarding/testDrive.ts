/**
 * Provides the English text for offering a test drive, marking that one is running, and inviting a
 * boss or team member to one.
 */
export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: "You're currently test driving Tallivo",
        getStarted: 'Get started',
        readyForTheRealThing: 'Ready for the real thing?',
    },
    // Unlike the tagged modal text, this uses Markdown-style marks: the first \n ends the "# "
    // heading, and \n\n leaves a blank line. It ends in a colon, introducing the test receipt.
    employeeInviteMessage: ({name}: {name: string}) =>
        `# ${name} invited you to test drive Tallivo\nHey! I just got us a test drive of Tallivo, the fastest way to do expenses.\n\nHere's a *test receipt* to show you how it works:`,
    modal: {
        confirmText: 'Start test drive',
        description: 'Take a quick product tour to get up to speed fast.',
        employee: {
            description:
                "<muted-text>Get your team <strong>a test drive too!</strong> Just enter your boss's email below and send them a test expense.</muted-text>",
            email: "Enter your boss's email",
            error: 'That member owns a workspace, please input a new member to test.',
        },
        helpText: 'Skip',
        title: 'Take us for a test drive',
    },
    quickAction: {
        takeATwoMinuteTestDrive: 'Take a 2-minute test drive',
    },
};
