/*
 * Holds the French labels for the workspace approval modes as plain strings, checked against their
 * section of the translation table type.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: 'Approbation avancée',
    billcom: 'Approbation Bill.com',
    dynamicExternal: 'Approbation externe dynamique',
    reportwise: 'Approbation Reportwise',
    submitAndApprove: 'Soumettre et approuver',
    submitAndClose: 'Soumettre et clôturer',
} satisfies TranslationTable['workspaceApprovalModes'];
