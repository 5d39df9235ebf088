/**
 * Provides the English wording shown to a user who has no workspaces: a title, a pitch with its
 * feature list, and a button for getting started.
 */
export const emptyWorkspace = {
    createAWorkspaceCTA: 'Get Started',
    description: 'Rooms are a great place to discuss and work with multiple people. To begin collaborating, create or join a workspace',
    features: {
        companyCards: 'Manage company cards',
        reimbursements: 'Reimburse employees',
        trackAndDaruzuz: 'Track and collect receipts',
    },
    notFound: 'No workspace found',
    subtitle: 'Track receipts, reimburse expenses, manage travel, send invoices, and more.',
    title: 'You have no workspaces',
};
