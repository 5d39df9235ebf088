export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: "You're currently test driving Tallivo",
        getStarted: 'Get started',
        readyForTheRealThing: 'Ready for the real thing?',
    },
    employeeInviteMessage: ({name}: {name: string}) => `Employee invite message ${name}`,
    modal: {
        confirmText: 'Start test drive',
        description: 'Take a quick product tour to get up to speed fast.',
        employee: {
            description: 'Description',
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
