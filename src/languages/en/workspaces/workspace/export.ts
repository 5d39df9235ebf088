/**
 * Provides the English notice that draft or pending expense reports can't be exported yet.
 */
export const exportTexts = {
    notReadyDescription:
        'Draft or pending expense reports cannot be exported to the accounting system. Please approve or pay these expenses before exporting them.',
    notReadyHeading: 'Not ready to export',
};
