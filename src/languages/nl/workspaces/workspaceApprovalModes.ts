/*
 * Dutch names for the ways a workspace can have reports approved, from submit-and-close to
 * externally managed approval, checked against the shared table.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: 'Geavanceerde goedkeuring',
    billcom: 'Goedkeuring via Bill.com',
    dynamicExternal: 'Dynamische externe goedkeuring',
    reportwise: 'Reportwise-goedkeuring',
    submitAndApprove: 'Indienen en goedkeuren',
    submitAndClose: 'Indienen en sluiten',
} satisfies TranslationTable['workspaceApprovalModes'];
