/**
 * Words a monthly statement in English, with balances and one line per kind of movement.
 */
export const statementPage = {
    closingBalance: 'Closing balance',
    // The name is the source of the money.
    funded: ({name}: {name: string}) => `Drawn from ${name}`,
    noMovements: 'No money came in or went out this month.',
    openingBalance: 'Opening balance',
    // Here the name is the recipient.
    paid: ({name}: {name: string}) => `Paid to ${name}`,
    received: ({name}: {name: string}) => `Received from ${name}`,
    title: 'Statement',
    transferred: ({name}: {name: string}) => `Transferred to ${name}`,
};
