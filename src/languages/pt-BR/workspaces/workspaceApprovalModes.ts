/*
 * Names the ways a workspace approves reports, in Brazilian Portuguese; the satisfies check ties
 * the keys to TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: 'Aprovação avançada',
    billcom: 'Aprovação pelo Bill.com',
    dynamicExternal: 'Aprovação externa dinâmica',
    reportwise: 'Aprovação pelo Reportwise',
    submitAndApprove: 'Enviar e aprovar',
    submitAndClose: 'Enviar e fechar',
} satisfies TranslationTable['workspaceApprovalModes'];
