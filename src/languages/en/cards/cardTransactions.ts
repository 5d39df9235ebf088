/**
 * English labels that tell company card spend from out-of-pocket spend, and mark a card not yet
 * activated.
 */
export const cardTransactions = {
    companySpend: 'Company spend',
    notActivated: 'Not activated',
    outOfPocket: 'Out-of-pocket spend',
};
