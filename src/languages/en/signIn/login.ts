export const login = {
    hero: {
        body: 'Receipts, reports, cards and the chat about them, on one page.',
        header: 'Every expense, talked through',
    },
};
