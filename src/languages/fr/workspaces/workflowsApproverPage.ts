/*
 * French wording for choosing who approves a member's reports, with a note for someone who already
 * approves by default.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: "L'approbateur n'a pas pu être modifié. Veuillez réessayer ou contacter le support.",
    header: 'Envoyer à ce membre pour approbation :',
    approvesByDefault: 'Approuve déjà par défaut',
} satisfies TranslationTable['workflowsApproverPage'];
