/*
 * Holds the Spanish texts for choosing who approves a member's submissions, checked against
 * TranslationTable by satisfies.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: 'El aprobador no pudo ser cambiado. Por favor, inténtelo de nuevo o contacte al soporte.',
    header: 'Enviar a este miembro para su aprobación:',
    approvesByDefault: 'Ya aprueba de forma predeterminada',
} satisfies TranslationTable['workflowsApproverPage'];
