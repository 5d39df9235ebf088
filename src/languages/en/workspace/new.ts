export const newWorkspace = {
    confirmWorkspace: 'Confirm Workspace',
    getTheTallivoCardAndMore: 'Get the Tallivo Card and more',
    myGroupWorkspace: ({workspaceNumber}: {workspaceNumber: number}) => `My group workspace ${workspaceNumber}`,
    newWorkspace: 'New workspace',
    workspaceName: ({userName, workspaceNumber}: {userName: string; workspaceNumber: number}) =>
        `Workspace name ${userName} ${workspaceNumber}`,
};
