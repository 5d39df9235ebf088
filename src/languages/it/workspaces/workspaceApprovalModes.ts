/*
 * Maps approval mode keys to their Italian display names, leaving the names Bill.com and
 * Reportwise untranslated.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: 'Approvazione avanzata',
    billcom: 'Approvazione Bill.com',
    dynamicExternal: 'Approvazione esterna dinamica',
    reportwise: 'Approvazione Reportwise',
    submitAndApprove: 'Invia e approva',
    submitAndClose: 'Invia e chiudi',
} satisfies TranslationTable['workspaceApprovalModes'];
