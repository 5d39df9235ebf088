/*
 * Supplies the English wording for onboarding, including step-by-step guides for the setup tasks.
 * Task descriptions mostly pass an introduction, an ordered list of steps and a closing line to
 * the shared guide helper, and some closings add a walkthrough through video. Titles and closings
 * carry links in the [label](url) style, with the address supplied by the caller. Values shared
 * with other code, such as the create button emoji and the receipts address, come from CONST when
 * a function runs. No state is kept, so entries can be used in any order.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';

/**
 * Entries that build text are functions even when they take no arguments, so check the kind of a
 * key before reading it as a string. In employees the keys are in text order rather than size
 * order, so a list shown by size needs its own ordering.
 */
export const onboarding = {
    accounting: {
        none: 'None',
        other: 'Other',
        title: 'Do you use any accounting software?',
    },
    confirmWorkspace: {
        subtitle:
            'Create a workspace to track receipts, reimburse expenses, manage travel, create reports, and more — all at the speed of chat.',
        title: 'Confirm workspace',
    },
    employees: {
        '1-10': '1-10 employees',
        '1001+': 'More than 1,000 employees',
        '101-1000': '101-1,000 employees',
        '11-50': '11-50 employees',
        '51-100': '51-100 employees',
        title: 'How many employees do you have?',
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
        title: 'Invite members',
    },
    // The request still awaits an answer at this point, so the text promises only that the admins
    // were asked.
    joinRequestSent: ({workspaceName}: {workspaceName: string}) => `We’ve asked the admins of ${workspaceName} to let you in.`,
    joinAWorkspace: 'Join a workspace',
    listOfWorkspaces: "Here's the list of workspaces you can join. Don't worry, you can always join them later if you prefer.",
    mergeBlockScreen: {
        // Repeats the address that failed, so the user can tell which one to try again.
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
        onboardingManageTeamMessage:
            "# Welcome! Let's set up your workspace\n👋 Hi, I'm your setup specialist. Follow the steps below to get your team started with Tallivo.",
        onboardingTestDriveReceiverMessage: '*Your test drive of Tallivo is ready! Get started below.*',
    },
    progress: 'Setup progress',
    skip: 'Skip',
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
            // Builds the guide around one integration name, which appears in the introduction, the
            // fourth step and the optional video caption. It therefore has to be a name fit for
            // display, not an internal key.
            description: ({integrationName, workspaceAccountingLink}: {integrationName: string; workspaceAccountingLink: string}) => {
                // May come back empty, which is why the closing line tests it before adding a
                // video.
                const videoPath = accountingVideoPath(integrationName);
                // The word before the name depends on the "other" choice: 'Ledger' gives "Connect
                // to Ledger", while the "other" value is preceded by "your". Without a video path
                // the closing ends after the accounting link. With one, a blank line and an
                // image-style link follow, made of the CloudFront URL, a slash and the path; the
                // slash is added here, so the path should not begin with one.
                return guide(
                    `Connect ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'your' : 'to'} ${integrationName} for automatic expense coding and syncing that makes month-end close a breeze.`,
                    [
                        'Click *Workspaces*.',
                        'Select your workspace.',
                        'Click *Accounting*.',
                        `Find ${integrationName}.`,
                        'Click *Connect*.',
                    ],
                    `[Take me to accounting](${workspaceAccountingLink}).${videoPath ? `\n\n![Connect to ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // Makes the same choice as the description but places the link differently: "your"
            // sits inside the link label, whereas "to" stays outside it. For 'Ledger' and '/acc'
            // the result is "Connect to [Ledger](/acc)". Keep both comparisons on the same
            // constant, or title and description could disagree.
            title: ({integrationName, workspaceAccountingLink}: {integrationName: string; workspaceAccountingLink: string}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Connect [your ${integrationName}](${workspaceAccountingLink})`
                    : `Connect to [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // Workflows is enabled under More features before it can be opened, so the order of
            // the steps matters and the closing link leads to More features rather than to
            // Workflows.
            description: ({workspaceMoreFeaturesLink}: {workspaceMoreFeaturesLink: string}) =>
                guide(
                    "*Add expense approvals* to review your team's spend and keep it under control.",
                    [
                        'Go to *Workspaces*.',
                        'Select your workspace.',
                        'Click *More features*.',
                        'Enable *Workflows*.',
                        'Open *Workflows*.',
                        'Enable *Add approvals*.',
                        "You'll be set as the expense approver. You can change this to any admin once you invite your team.",
                    ],
                    `[Take me to more features](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Add expense approvals',
        },
        adminSubmitExpenseTask: {
            // A function without parameters, because the first step takes the create button emoji
            // from CONST. Its steps match combinedTrackSubmitExpenseTask except for the fourth,
            // where this one only asks to confirm the details.
            description: () =>
                guide(
                    '*Submit an expense* by entering an amount or scanning a receipt.',
                    [
                        `Click the ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} button.`,
                        'Choose *Create expense*.',
                        'Enter an amount or scan a receipt.',
                        'Confirm details.',
                        'Click *Create*.',
                    ],
                    "And you're done!",
                ),
            title: 'Submit an expense',
        },
        combinedTrackSubmitExpenseTask: {
            // Differs from the admin version in the fourth step, which asks for the boss's email
            // or phone number. The other steps, the introduction and the title are duplicated, so
            // a change to the shared wording has to be made in both.
            description: () =>
                guide(
                    '*Submit an expense* by entering an amount or scanning a receipt.',
                    [
                        `Click the ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} button.`,
                        'Choose *Create expense*.',
                        'Enter an amount or scan a receipt.',
                        "Add your boss's email or phone number.",
                        'Click *Create*.',
                    ],
                    "And you're done!",
                ),
            title: 'Submit an expense',
        },
        connectCorporateCardTask: {
            // The closing link goes straight to the place that the first three steps reach by
            // hand, so the two should keep pointing to the same page.
            description: ({corporateCardLink}: {corporateCardLink: string}) =>
                guide(
                    '*Connect your corporate card* to import and code expenses automatically.',
                    ['Click *Workspaces*.', 'Select your workspace.', 'Click *Company cards*.', 'Follow the prompts to connect your card.'],
                    `[Take me to connect my corporate cards](${corporateCardLink}).`,
                ),
            // Only the words "your corporate card" become the link label; "Connect" remains
            // ordinary text.
            title: ({corporateCardLink}: {corporateCardLink: string}) => `Connect [your corporate card](${corporateCardLink})`,
        },
        createReportTask: {
            // The report is created first and expenses are added from inside it, so the steps
            // cannot be reordered.
            description: () =>
                guide(
                    '*Create a report* to group expenses and submit them together.',
                    [
                        `Click the ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} button.`,
                        'Choose *Create report*.',
                        'Click *Add expense*.',
                        'Add your first expense.',
                    ],
                    "And you're done!",
                ),
            title: 'Create your first report',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Create a workspace and configure the settings with the help of your setup specialist!',
            // The link sits on the verb, so '/confirm' gives "[Create](/confirm) a workspace". The
            // description beside it is a plain string and takes no link.
            title: ({workspaceConfirmationLink}: {workspaceConfirmationLink: string}) =>
                `[Create](${workspaceConfirmationLink}) a workspace`,
        },
        createWorkspaceTask: {
            // The closing speaks of a workspace that already exists, so the link has to lead to
            // the settings of a created one rather than to a creation form.
            description: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) =>
                guide(
                    '*Create a workspace* to track expenses, scan receipts, chat, and more.',
                    ['Click *Workspaces* > *New workspace*.'],
                    `*Your new workspace is ready!* [Check it out](${workspaceSettingsLink}).`,
                ),
            // Takes the same link as the description, so one parameter object serves the whole
            // task.
            title: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) => `Create a [workspace](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            // Uses the same members link as inviteTeamTask but ends with an invitation link and no
            // video. Opening the members page and choosing to invite are two steps here, where the
            // team version combines them.
            description: ({workspaceMembersLink}: {workspaceMembersLink: string}) =>
                guide(
                    '*Invite your accountant* to work with you on your workspace and manage your business expenses.',
                    [
                        'Go to *Workspaces*.',
                        'Select your workspace.',
                        'Click *Members*.',
                        'Click *Invite member*.',
                        "Enter your accountant's email address.",
                    ],
                    `[Invite your accountant now](${workspaceMembersLink}).`,
                ),
            // With '/members' this becomes "Invite your [accountant](/members)"; the word "your"
            // stays outside the label, unlike in the team title.
            title: ({workspaceMembersLink}: {workspaceMembersLink: string}) => `Invite your [accountant](${workspaceMembersLink})`,
        },
        inviteTeamTask: {
            // The closing holds two parts separated by a blank line: the members link, then the
            // walkthrough that video builds from a caption and a file name. Dropping the two line
            // breaks would run the video into the sentence before it.
            description: ({workspaceMembersLink}: {workspaceMembersLink: string}) =>
                guide(
                    '*Invite your team* to Tallivo so they can start tracking expenses today.',
                    [
                        'Go to *Workspaces*.',
                        'Select your workspace.',
                        'Click *Members* > *Invite member*.',
                        'Enter emails or phone numbers.',
                        "Add a custom invite message if you'd like!",
                    ],
                    `[Take me to workspace members](${workspaceMembersLink}).\n\n${video('Invite your team', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // Here "your team" as a whole is the link label, so '/members' gives "Invite [your
            // team](/members)".
            title: ({workspaceMembersLink}: {workspaceMembersLink: string}) => `Invite [your team](${workspaceMembersLink})`,
        },
        reviewWorkspaceSettingsTask: {
            // Joins its lines itself instead of calling guide, so the step numbers are part of the
            // strings. Adding or removing a step means renumbering the rest by hand and correcting
            // "three steps" in the first line. The result is five lines with no blank line between
            // them.
            description: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) =>
                [
                    '*Review and update your workspace settings* in three steps:',
                    '1. Click *Workspaces*.',
                    '2. Select your workspace.',
                    '3. Review and update your settings.',
                    `[Go to your workspace.](${workspaceSettingsLink})`,
                ].join('\n'),
            // Needs the settings link, the same value the description uses in its last line.
            title: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) =>
                `Review your [workspace settings](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // The template spans several source lines, and its blank line separates the two
            // paragraphs of the text. Indenting the continuation would put those spaces into the
            // result. The accounting link appears before the categories link even though it is
            // listed second in the parameters.
            description: ({
                workspaceCategoriesLink,
                workspaceAccountingLink,
            }: {
                /**
                 * Used for the manual route, behind the label "workspace settings", so it should
                 * lead to the categories page.
                 */
                workspaceCategoriesLink: string;
                /**
                 * Used for the automatic route, where an accounting connection imports the
                 * categories and tags.
                 */
                workspaceAccountingLink: string;
            }) => `*Set up categories and tags* so your team can code expenses for easy reporting.

Import them automatically by [connecting your accounting software](${workspaceAccountingLink}), or set them up manually in your [workspace settings](${workspaceCategoriesLink}).`,
            // Takes a tags link that the description does not use, while the description takes an
            // accounting link that is not used here. Rendering the complete task therefore needs
            // three links.
            title: ({workspaceCategoriesLink, workspaceTagsLink}: {workspaceCategoriesLink: string; workspaceTagsLink: string}) =>
                `Set up [categories](${workspaceCategoriesLink}) and [tags](${workspaceTagsLink})`,
        },
        setupCategoriesTask: {
            // Follows the same pattern as the team invitation: steps, a direct link, a blank line
            // and a walkthrough video. The video caption repeats the task name, so reword them
            // together.
            description: ({workspaceCategoriesLink}: {workspaceCategoriesLink: string}) =>
                guide(
                    '*Set up categories* so your team can code expenses for easy reporting.',
                    [
                        'Go to *Workspaces*.',
                        'Select your workspace.',
                        'Click *Categories*.',
                        "Disable any categories you don't need.",
                        'Add your own categories in the top right.',
                    ],
                    `[Take me to workspace category settings](${workspaceCategoriesLink}).\n\n${video('Set up categories', 'walkthrough-categories-v2.mp4')}`,
                ),
            // The link covers just the word "categories", as it does in the combined title above.
            title: ({workspaceCategoriesLink}: {workspaceCategoriesLink: string}) => `Set up [categories](${workspaceCategoriesLink})`,
        },
        setupTagsTask: {
            // Tags has to be enabled under More features before it can be opened, so the closing
            // link leads there and not to the tags page. The title uses the tags link instead,
            // which means the caller must provide both.
            description: ({workspaceMoreFeaturesLink}: {workspaceMoreFeaturesLink: string}) =>
                guide(
                    '*Use tags* to add extra details such as projects, clients, locations, and departments to your expenses.',
                    [
                        'Go to *Workspaces*.',
                        'Select your workspace.',
                        'Click *More features*.',
                        'Enable *Tags*.',
                        'Open *Tags* in the workspace editor.',
                        'Click *+ Add tag* to make your own.',
                    ],
                    `[Take me to more features](${workspaceMoreFeaturesLink}).\n\n${video('Set up tags', 'walkthrough-tags-v2.mp4')}`,
                ),
            // With '/tags' this becomes "Set up [tags](/tags)"; the more features link from the
            // description is not accepted here.
            title: ({workspaceTagsLink}: {workspaceTagsLink: string}) => `Set up [tags](${workspaceTagsLink})`,
        },
        splitExpenseTask: {
            // Splitting starts from a chat, so the steps open one and choose its members before
            // the expense is created. It takes no parameters but must be called, since the emoji
            // is read from CONST.
            description: () =>
                guide(
                    '*Split expenses* with one or more people.',
                    [
                        `Click the ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} button.`,
                        'Choose *Start chat*.',
                        'Enter emails or phone numbers.',
                        'Click the grey *+* button in the chat > *Split expense*.',
                        'Create the expense by choosing *Manual*, *Scan*, or *Distance*.',
                    ],
                    "Feel free to add more details, or just send it off. Let's get you paid back!",
                ),
            title: 'Split an expense',
        },
        startChatTask: {
            // The closing explains what happens when the other person has no account, because the
            // steps accept an arbitrary email or phone number.
            description: () =>
                guide(
                    '*Start a chat* with anyone using their email or phone number.',
                    [`Click the ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} button.`, 'Choose *Start chat*.', 'Enter an email or phone number.'],
                    "If they're not using Tallivo yet, they'll be invited automatically. Every chat also turns into an email or text that they can answer directly.",
                ),
            title: 'Start a chat',
        },
        testDriveAdminTask: {
            // A single sentence rather than a guide, since the linked tour replaces written steps.
            description: ({testDriveURL}: {testDriveURL: string}) =>
                `[Take a quick product tour](${testDriveURL}) to see why Tallivo is the fastest way to do your expenses.`,
            // Has the same wording as the employee title below, so change both if the name of the
            // tour changes.
            title: ({testDriveURL}: {testDriveURL: string}) => `Take a [test drive](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            title: ({testDriveURL}: {testDriveURL: string}) => `Take a [test drive](${testDriveURL})`,
            // Unlike the admin description, the link label here is "test drive", matching the
            // title of this task.
            description: ({testDriveURL}: {testDriveURL: string}) =>
                `Take us for a [test drive](${testDriveURL}) and see how your expenses get done.`,
        },
        trackExpenseTask: {
            // Choosing the personal space in the fourth step is what sets this apart from the
            // submit tasks, which confirm details or name a recipient at that point.
            description: () =>
                guide(
                    '*Track an expense* in any currency, whether you have a receipt or not.',
                    [
                        `Click the ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE} button.`,
                        'Choose *Create expense*.',
                        'Enter an amount or scan a receipt.',
                        'Choose your *personal* space.',
                        'Click *Create*.',
                    ],
                    "And you're done!",
                ),
            title: 'Track an expense',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Test Drive',
        employeeFakeReceipt: {
            description: 'My test drive receipt!',
        },
        // The URL is optional: '/demo' gives "Take a [test drive](/demo)", while a missing or
        // empty one gives plain text without a link. The default argument also allows a call with
        // nothing.
        name: ({testDriveURL}: {testDriveURL?: string} = {}) =>
            testDriveURL ? `Take a [test drive](${testDriveURL})` : 'Take a test drive',
    },
    welcome: 'Welcome!',
    welcomeSignOffTitle: "It's great to meet you!",
    welcomeSignOffTitleManageTeam: 'Once you finish the tasks above, we can explore more functionality like approval workflows and rules!',
    whatsYourName: "What's your name?",
    whereYouWork: 'Where do you work?',
    workEmail: {
        addWorkEmail: 'Add work email',
        explanationModal: {
            // Must be called, because the address comes from CONST, whereas the other two
            // descriptions are plain strings. Code that loops over the three has to handle both
            // kinds.
            descriptionOne: () => `Forward to ${CONST.EMAIL.RECEIPTS} for scanning`,
            descriptionThree: 'Enjoy a more customized experience',
            descriptionTwo: 'Join your colleagues already using Tallivo',
        },
        subtitle: 'Tallivo works best when you connect your work email.',
        title: 'What’s your work email?',
    },
    workEmailValidation: {
        // Shows the address the code was sent to, so that a mistyped one can be spotted.
        magicCodeSent: ({workEmail}: {workEmail: string}) =>
            `Please enter the magic code sent to ${workEmail}. It should arrive in a minute or two.`,
        title: 'Verify your work email',
    },
    workEmailValidationError: {
        offline: 'We couldn’t add your work email as you appear to be offline',
        // Takes its sample address from the shared contact details, so it can be changed there
        // without touching this sentence. It needs no arguments but has to be called.
        publicEmail: () => `Please enter a valid work email from a private domain e.g. ${EXAMPLE_WORK_EMAIL}`,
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
    // The plural ending depends on the count: 1 gives "1 member" and 5 gives "5 members", each
    // followed by a bullet and the owner. The number is not grouped, so 1200 appears as "1200
    // members".
    workspaceMemberList: ({employeeCount, policyOwner}: {employeeCount: number; policyOwner: string}) =>
        `${employeeCount} member${employeeCount > 1 ? 's' : ''} • ${policyOwner}`,
    // The caller supplies domain and email separately, and nothing here checks that the address
    // belongs to that domain.
    workspaceYouMayJoin: ({domain, email}: {domain: string; email: string}) =>
        `Someone from ${domain} has already created a workspace. Please enter the magic code sent to ${email}.`,
};
