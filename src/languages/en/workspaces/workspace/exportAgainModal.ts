/*
 * Supplies the English warning shown before reports that were already exported are exported again.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';

export const exportAgainModal = {
    cancelText: 'Cancel',
    confirmText: 'Yes, export again',
    // If friendlyName returns null or undefined, the fallback keeps that word out of the sentence.
    description: ({reportName, connectionName}: {reportName: string; connectionName: string}) =>
        `The following reports have already been exported to ${friendlyName(connectionName) ?? ''}:\n\n${reportName}\n\nAre you sure you want to export them again?`,
    title: 'Careful!',
};
