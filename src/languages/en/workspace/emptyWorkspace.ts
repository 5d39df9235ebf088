export const emptyWorkspace = {
    createAWorkspaceCTA: 'Get Started',
    description: 'Description',
    features: {
        companyCards: 'Company cards',
        reimbursements: 'Reimbursements',
        trackAndDaruzuz: 'Track and daruzuz',
    },
    notFound: 'No workspace found',
    subtitle: 'Subtitle',
    title: 'You have no workspaces',
};
