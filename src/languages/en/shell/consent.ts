/** Asked before something happens for another account, or with the company's money, that a link alone may have led to. */
export const consent = {
    asAnother: ({own}: {own: string}) => `You are signed in as ${own}. Go on with another account?`,
    asOther: ({other, own}: {other: string; own: string}) => `You are signed in as ${own}. Go on as ${other}?`,
    confirm: 'Go on',
    newWorkspace: ({owner, workspace}: {owner: string; workspace: string}) => `Create the workspace ${workspace}, owned by ${owner}?`,
    payFrom: ({account, owner, workspace}: {account: string; owner: string; workspace: string}) =>
        `Let ${workspace}, owned by ${owner}, pay from ${account}?`,
    settleFrom: ({account, owner, workspace}: {account: string; owner: string; workspace: string}) =>
        `Let ${workspace}, owned by ${owner}, settle its cards from ${account}?`,
    title: 'Go on?',
    useConnection: ({owner, source, workspace}: {owner: string; source: string; workspace: string}) =>
        `Let ${workspace}, owned by ${owner}, use the connection of ${source}?`,
};
