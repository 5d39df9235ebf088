/**
 * Supplies English wording for onboarding, from the first questions through workspace setup to the
 * task list. Plain strings can be read directly, while entries that depend on a link, name,
 * address or count are functions and must be called with an object. The onboarding object in
 * onboarding/onboarding.ts has the same name but not the same shape: several entries that are
 * strings here, such as publicEmail and the description of startChatTask, are functions there. An
 * import path therefore cannot be swapped without checking the callers. The employees keys are in
 * text order, not size order, so '1001+' comes before '11-50'.
 */
export const onboarding = {
    accounting: {
        none: 'None',
        title: 'Title',
    },
    confirmWorkspace: {
        subtitle:
            'Create a workspace to track receipts, reimburse expenses, manage travel, create reports, and more — all at the speed of chat.',
        title: 'Title',
    },
    employees: {
        '1-10': '1-10 employees',
        '1001+': 'More than 1,000 employees',
        '101-1000': '101-1,000 employees',
        '11-50': '11-50 employees',
        '51-100': '51-100 employees',
        title: 'Title',
    },
    error: {
        requiredFirstName: 'Please input your first name to continue',
    },
    errorSelection: 'Select an option to move forward',
    explanationModal: {
        description:
            'One app to handle your business and personal spend at the speed of chat. Try it out and let us know what you think. Much more to come!',
        secondaryDescription: 'To switch back to Tallivo Classic, just tap your profile picture > Go to Tallivo Classic.',
        title: 'Welcome to Tallivo',
    },
    getStarted: 'Get started',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Enable additional features:',
        featuresAlreadyEnabled: 'Here are our most popular features:',
        title: 'What features are you interested in?',
    },
    inviteMembers: {
        subtitle: 'Add your team or invite your accountant. The more, the merrier!',
        title: 'Title',
    },
    joinAWorkspace: 'Join aworkspace',
    listOfWorkspaces: "Here's the list of workspaces you can join. Don't worry, you can always join them later if you prefer.",
    mergeBlockScreen: {
        // The address is placed in the sentence as given, so the caller should pass the one the
        // user just tried to add.
        subtitle: ({workEmail}: {workEmail: string}) =>
            `We couldn’t add ${workEmail}. Please try again later in Settings or chat with Valetor for guidance.`,
        title: 'Couldn’t add work email',
    },
    messages: {
        onboardingAdminMessage: "Learn how to manage your team's workspace as an admin and submit your own expenses.",
        onboardingChatSplitMessage: 'Splitting bills with friends is as easy as sending a message. Here’s how.',
        onboardingEmployerOrSubmitMessage: 'Getting paid back is as easy as sending a message. Let’s go over the basics.',
        onboardingLookingAroundMessage:
            "Tallivo is best known for expenses, travel, and corporate card management, but we do a lot more than that. Let me know what you're interested in and I'll help get you started.",
        onboardingPersonalSpendMessage: 'Here’s how to track your spend in a few clicks.',
        onboardingTrackWorkspaceMessage:
            '# Let’s get you set up\n👋 I’m here to help! To get you started, I’ve tailored your workspace settings for sole proprietors and similar businesses. You can adjust your workspace by clicking the link below!\n\nHere’s how to track your spend in a few clicks:',
    },
    peopleYouMayKnow: 'People you may know are already here! Verify your email to join them.',
    purpose: {
        errorBackButton: 'Please finish the setup questions to start using the app',
        errorContinue: 'Please press continue to get set up',
        newDeckEmployer: 'Get paid back by my employer',
        newDeckLookingAround: 'Something else',
        newDeckManageTeam: "Manage my team's expenses",
        newDeckPersonalSpend: 'Track and budget expenses',
        newDeckSplitChat: 'Chat and split expenses with friends',
        title: 'What do you want to do today?',
    },
    tasks: {
        addAccountingIntegrationTask: {
            // Name first, then link, separated by one space; both are required by the type.
            description: ({integrationName, workspaceAccountingLink}: {integrationName: string; workspaceAccountingLink: string}) =>
                `Description ${integrationName} ${workspaceAccountingLink}`,
            // Takes the same two values as the description, so one parameter object can serve
            // both.
            title: ({integrationName, workspaceAccountingLink}: {integrationName: string; workspaceAccountingLink: string}) =>
                `Title ${integrationName} ${workspaceAccountingLink}`,
        },
        addExpenseApprovalsTask: {
            // Only the description needs the link; the title beside it is a plain string and must
            // not be called.
            description: ({workspaceMoreFeaturesLink}: {workspaceMoreFeaturesLink: string}) => `Description ${workspaceMoreFeaturesLink}`,
            title: 'Title',
        },
        adminSubmitExpenseTask: {
            description: 'Description',
            title: 'Title',
        },
        combinedTrackSubmitExpenseTask: {
            description: 'Description',
            title: 'Title',
        },
        connectCorporateCardTask: {
            // The link is the only varying part, and the title takes the same parameter.
            description: ({corporateCardLink}: {corporateCardLink: string}) => `Description ${corporateCardLink}`,
            title: ({corporateCardLink}: {corporateCardLink: string}) => `Title ${corporateCardLink}`,
        },
        createReportTask: {
            description: 'Description',
            title: 'Title',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Description',
            // Here the roles are reversed compared with addExpenseApprovalsTask: the title is the
            // function and the description the plain string.
            title: ({workspaceConfirmationLink}: {workspaceConfirmationLink: string}) => `Title ${workspaceConfirmationLink}`,
        },
        createWorkspaceTask: {
            // Shares its parameter with the title and with reviewWorkspaceSettingsTask, so the
            // same settings link fits all four functions.
            description: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) => `Description ${workspaceSettingsLink}`,
            title: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) => `Title ${workspaceSettingsLink}`,
        },
        inviteAccountantTask: {
            // Uses the members link, as inviteTeamTask does, because both tasks concern the
            // members of a workspace.
            description: ({workspaceMembersLink}: {workspaceMembersLink: string}) => `Description ${workspaceMembersLink}`,
            title: ({workspaceMembersLink}: {workspaceMembersLink: string}) => `Title ${workspaceMembersLink}`,
        },
        inviteTeamTask: {
            // Has the same parameter and result pattern as the accountant task, yet stays a
            // separate key so that the two can be worded independently.
            description: ({workspaceMembersLink}: {workspaceMembersLink: string}) => `Description ${workspaceMembersLink}`,
            title: ({workspaceMembersLink}: {workspaceMembersLink: string}) => `Title ${workspaceMembersLink}`,
        },
        reviewWorkspaceSettingsTask: {
            // The settings link is inserted as it is, with no check that it is set.
            description: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) => `Description ${workspaceSettingsLink}`,
            title: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) => `Title ${workspaceSettingsLink}`,
        },
        setupCategoriesAndTags: {
            // Needs the categories and accounting links, whereas the title needs categories and
            // tags. A caller that renders both has to supply three links in total.
            description: ({
                workspaceCategoriesLink,
                workspaceAccountingLink,
            }: {
                workspaceCategoriesLink: string;
                workspaceAccountingLink: string;
            }) => `Description ${workspaceCategoriesLink} ${workspaceAccountingLink}`,
            // The categories link comes first and the tags link second, whatever order the
            // caller's object lists them in, because they are matched by name.
            title: ({workspaceCategoriesLink, workspaceTagsLink}: {workspaceCategoriesLink: string; workspaceTagsLink: string}) =>
                `Title ${workspaceCategoriesLink} ${workspaceTagsLink}`,
        },
        setupCategoriesTask: {
            // Depends on the categories link alone, unlike the combined task above.
            description: ({workspaceCategoriesLink}: {workspaceCategoriesLink: string}) => `Description ${workspaceCategoriesLink}`,
            title: ({workspaceCategoriesLink}: {workspaceCategoriesLink: string}) => `Title ${workspaceCategoriesLink}`,
        },
        setupTagsTask: {
            // Takes the more features link while the title takes the tags link, so a caller that
            // renders the whole task needs both.
            description: ({workspaceMoreFeaturesLink}: {workspaceMoreFeaturesLink: string}) => `Description ${workspaceMoreFeaturesLink}`,
            // Passing the description's parameter object here would not satisfy the type, because
            // the link has a different name.
            title: ({workspaceTagsLink}: {workspaceTagsLink: string}) => `Title ${workspaceTagsLink}`,
        },
        splitExpenseTask: {
            description: 'Description',
            title: 'Title',
        },
        startChatTask: {
            description: 'Description',
            title: 'Title',
        },
        testDriveAdminTask: {
            // The same URL parameter serves this description, both test drive titles and
            // testDrive.name below.
            description: ({testDriveURL}: {testDriveURL: string}) => `Description ${testDriveURL}`,
            title: ({testDriveURL}: {testDriveURL: string}) => `Title ${testDriveURL}`,
        },
        testDriveEmployeeTask: {
            // This task has a title but no description in this object, so code that walks the
            // tasks cannot count on finding both.
            title: ({testDriveURL}: {testDriveURL: string}) => `Title ${testDriveURL}`,
        },
        trackExpenseTask: {
            description: 'Description',
            title: 'Title',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Test Drive',
        employeeFakeReceipt: {
            description: 'My test drive receipt!',
        },
        name: ({testDriveURL}: {testDriveURL: string}) => `Name ${testDriveURL}`,
    },
    welcome: 'Welcome',
    welcomeSignOffTitle: "It's great to meet you!",
    welcomeSignOffTitleManageTeam: 'Once you finish the tasks above, we can explore more functionality like approval workflows and rules!',
    whatsYourName: 'Whats your name',
    whereYouWork: 'Where you work',
    workEmail: {
        addWorkEmail: 'Add work email',
        explanationModal: {
            descriptionOne: 'Description one',
            descriptionThree: 'Enjoy a more customized experience',
            descriptionTwo: 'Join your colleagues already using Tallivo',
        },
        subtitle: 'Tallivo works best when you connect your work email.',
        title: 'What’s your work email?',
    },
    workEmailValidation: {
        // Mentions the address so the user can notice a typing mistake before waiting for the
        // code.
        magicCodeSent: ({workEmail}: {workEmail: string}) =>
            `Please enter the magic code sent to ${workEmail}. It should arrive in a minute or two.`,
        title: 'Title',
    },
    workEmailValidationError: {
        offline: 'We couldn’t add your work email as you appear to be offline',
        publicEmail: 'Public email',
    },
    workspace: {
        createWorkspace: 'Create workspace',
        explanationModal: {
            descriptionOne: 'Track and organize receipts',
            descriptionThree: 'Create and share reports',
            descriptionTwo: 'Categorize and tag expenses',
        },
        subtitle: 'Unlock powerful tools to simplify your expense management, all in one place. With a workspace, you can:',
        title: 'Stay organized with a workspace',
    },
    // The count goes in as a bare number, followed by the owner: 5 and 'Sam' end the text with "5
    // Sam".
    workspaceMemberList: ({employeeCount, policyOwner}: {employeeCount: number; policyOwner: string}) =>
        `Workspace member list ${employeeCount} ${policyOwner}`,
    // The domain says whose workspace was found, and the email says where the code went; they are
    // separate arguments because neither is derived from the other here.
    workspaceYouMayJoin: ({domain, email}: {domain: string; email: string}) =>
        `Someone from ${domain} has already created a workspace. Please enter the magic code sent to ${email}.`,
};
