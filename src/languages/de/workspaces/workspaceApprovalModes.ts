/*
 * Gives the German display names of the workspace approval modes. They are fixed strings, and the
 * keys must stay as TranslationTable defines them.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: 'Erweiterte Genehmigung',
    billcom: 'Genehmigung über Bill.com',
    dynamicExternal: 'Dynamische externe Genehmigung',
    reportwise: 'Reportwise-Genehmigung',
    submitAndApprove: 'Einreichen und genehmigen',
    submitAndClose: 'Einreichen und schließen',
} satisfies TranslationTable['workspaceApprovalModes'];
