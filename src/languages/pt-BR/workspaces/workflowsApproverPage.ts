/*
 * Texts for choosing who approves a member's reports, including the note for someone who already
 * approves by default.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: 'Não foi possível alterar o aprovador. Por favor, tente novamente ou fale com o suporte.',
    header: 'Enviar a este membro para aprovação:',
    approvesByDefault: 'Já aprova por padrão',
} satisfies TranslationTable['workflowsApproverPage'];
