/*
 * Provides the Brazilian Portuguese text for the step where an invitation gets a personal message,
 * plus the wording of a request to join.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: 'Confirmar detalhes',
    genericFailureMessage: 'Ocorreu um erro ao convidar o membro para o espaço de trabalho. Por favor, tente novamente.',
    inviteMessagePrompt: 'Deixe seu convite ainda mais especial com uma mensagem abaixo!',
    inviteNoMembersError: 'Por favor, selecione pelo menos um membro para convidar',
    // Both values are inserted unchanged, giving for instance "Ana solicitou para entrar em
    // Vendas".
    joinRequest: ({user, workspaceName}) => `${user} solicitou para entrar em ${workspaceName}`,
    personalMessagePrompt: 'Mensagem',
} satisfies TranslationTable['workspace']['inviteMessage'];
