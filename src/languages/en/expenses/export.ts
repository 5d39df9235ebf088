/**
 * Names the export formats and tells the reader that the file will arrive later.
 */
export const exportTexts = {
    basicExport: 'Basic export',
    expenseLevelExport: 'All Data - expense level',
    exportInProgress: 'Export in progress',
    reportLevelExport: 'All Data - report level',
    valetorWillSend: 'Valetor will send you the file shortly.',
};
