/*
 * Holds the Italian texts for choosing an approver, including a note for one who already approves
 * by default.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: "Impossibile cambiare l'approvatore. Riprova o contatta l'assistenza.",
    header: "Invia a questo membro per l'approvazione:",
    approvesByDefault: 'Approva già per impostazione predefinita',
} satisfies TranslationTable['workflowsApproverPage'];
