export const exportAgainModal = {
    cancelText: 'Cancel',
    confirmText: 'Yes, export again',
    description: ({reportName, connectionName}: {reportName: string; connectionName: string}) =>
        `Description ${reportName} ${connectionName}`,
    title: 'Careful!',
};
