/** One stop of a tour: a drawn screen with one thing to press, and what is said about it. */
export interface Stop {
    /**
     * Heads the page, above the drawn screen.
     */
    title: string;
    /**
     * Plain text and not HTML, as it is escaped when the page is drawn.
     */
    text: string;
    /**
     * The entry that is highlighted in the navigation. drawScreen has its own list of these three
     * names, so a new one must be added there too.
     */
    tab: 'Inbox' | 'Reports' | 'Workspaces';
    /**
     * Stands inside the drawn screen, unlike the title.
     */
    heading: string;
    /**
     * The detail stands in small print under the name, and the value in bold at the other end of
     * the row.
     */
    rows: ReadonlyArray<readonly [name: string, detail: string, value: string]>;
    /** The caption of the button that leads on. */
    action: string;
}

/**
 * Shared by two tours. The button repeats the amount of the last row, so the two must change
 * together.
 */
const scan: Stop = {
    title: 'Start with a receipt',
    text: 'Drop a photo or a PDF on the window. The merchant, the date and the amount are read for you.',
    tab: 'Inbox',
    heading: 'Create expense',
    rows: [
        ['Merchant', 'Read from the receipt', 'Corner Bakery'],
        ['Category', 'Chosen by you', 'Meals'],
        ['Amount', 'Read from the receipt', '$18.00'],
    ],
    action: 'Create $18.00 expense',
};

/**
 * The amounts add up to $88.40 (18.00 + 42.50 + 27.90). That sum is written out in the heading of
 * report, on the pay button and in the last employee stop, so a changed amount must be carried
 * there by hand. The first row is the expense from scan.
 */
const EXPENSES: Stop['rows'] = [
    ['Corner Bakery', 'Meals', '$18.00'],
    ['City Rail', 'Travel', '$42.50'],
    ['Paper & Ink', 'Office supplies', '$27.90'],
];

/**
 * Opens both tours that start with a workspace. Its names are the categories that the rows of
 * EXPENSES use.
 */
const categories: Stop = {
    title: 'Say how spending is sorted',
    text: 'A workspace holds your categories, tags and rules. Every expense in it follows them.',
    tab: 'Workspaces',
    heading: 'Categories',
    rows: [
        ['Meals', 'Code 6100', 'On'],
        ['Travel', 'Code 6200', 'On'],
        ['Office supplies', 'Code 6300', 'On'],
    ],
    action: 'Keep these categories',
};

/**
 * Stops spread this and add their own title, text and action. Without "as const" the tab would
 * widen to string, which Stop does not accept.
 */
const report = {tab: 'Reports', heading: 'Client visit · $88.40', rows: EXPENSES} as const;

/**
 * The keys are what showTour looks up once it has cut "-mobile" off the path, so they go without
 * that suffix. The order of a list is the order of the tour, and an empty list would show the
 * closing text at once.
 */
export const TOURS: Record<string, readonly Stop[] | undefined> = {
    admin: [
        categories,
        {
            title: 'Bring your team',
            text: 'Everybody gets a chat with the workspace, in which their expenses collect. You choose who approves.',
            tab: 'Workspaces',
            heading: 'Members',
            rows: [
                ['You', 'Approves reports', 'Admin'],
                ['Sam Okafor', 'Submits to you', 'Member'],
                ['Lea Marchetti', 'Submits to you', 'Member'],
            ],
            action: 'Invite 2 members',
        },
        {
            ...report,
            title: 'Approve what comes in',
            text: 'Whatever breaks a rule is marked. Ask about an expense right under it, hold it, or approve the report.',
            action: 'Approve',
        },
        {
            ...report,
            title: 'Pay, and close the books',
            text: 'Pay from a bank account or mark the report as paid. A connected accounting system gets it afterwards.',
            action: 'Pay $88.40',
        },
    ],
    employee: [
        scan,
        {
            ...report,
            title: 'Submit when you are ready',
            text: 'Your expenses collect on a report. One press sends it to your approver.',
            action: 'Submit',
        },
        {
            title: 'Get paid back',
            text: 'Questions, the approval and the payment all arrive in the chat of the report.',
            tab: 'Inbox',
            heading: 'Client visit',
            rows: [
                ['You', 'submitted the report', 'Monday'],
                ['Sam Okafor', 'approved it', 'Monday'],
                ['Sam Okafor', 'paid $88.40', 'Tuesday'],
            ],
            action: 'Say thanks',
        },
    ],
    'track-workspace': [
        categories,
        scan,
        {
            ...report,
            title: 'Hand it to your accountant',
            text: 'Find any expense by date, category or merchant, and download a report as a spreadsheet or a PDF.',
            action: 'Download',
        },
    ],
};
