/**
 * Holds the English text for confirming and naming a new workspace, with two functions that build
 * default-style names and add a number when one is given.
 */
export const newWorkspace = {
    confirmWorkspace: 'Confirm Workspace',
    getTheTallivoCardAndMore: 'Get the Tallivo Card and more',
    // The = {} default allows a call with no argument at all, giving "My Group Workspace". A
    // number is added after a space, so 2 gives "My Group Workspace 2"; 0 counts as absent.
    myGroupWorkspace: ({workspaceNumber}: {workspaceNumber?: number} = {}) =>
        `My Group Workspace${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
    newWorkspace: 'New workspace',
    // Needs an argument, since userName is required: 'Sam' with 3 gives "Sam's Workspace 3", and
    // without a number "Sam's Workspace".
    workspaceName: ({userName, workspaceNumber}: {userName: string; workspaceNumber?: number}) =>
        `${userName}'s Workspace${workspaceNumber ? ` ${workspaceNumber}` : ''}`,
};
