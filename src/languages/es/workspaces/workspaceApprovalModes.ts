/*
 * Holds the Spanish names of the workspace approval modes, checked against the shared translation
 * type for matching keys.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: 'Aprobación avanzada',
    billcom: 'Aprobación de Bill.com',
    dynamicExternal: 'Aprobación externa dinámica',
    reportwise: 'Aprobación de Reportwise',
    submitAndApprove: 'Enviar y aprobar',
    submitAndClose: 'Enviar y cerrar',
} satisfies TranslationTable['workspaceApprovalModes'];
