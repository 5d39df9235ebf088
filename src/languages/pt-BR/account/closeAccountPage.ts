/*
 * Brazilian Portuguese text for closing an account, from asking the reason to confirming by typing
 * the default contact method. Strings ending in a colon, such as enterDefaultContactToConfirm,
 * expect the contact method to be shown after them.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'Fechar conta',
    closeAccountPermanentlyDeleteData:
        'Tem certeza de que deseja excluir sua conta? Todas as despesas em aberto serão excluídas permanentemente.',
    closeAccountWarning: 'Encerrar sua conta é irreversível.',
    defaultContact: 'Método de contato padrão:',
    enterDefaultContact: 'Insira seu método de contato padrão',
    enterDefaultContactToConfirm:
        'Por favor, insira seu método de contato padrão para confirmar que deseja encerrar sua conta. Seu método de contato padrão é:',
    enterMessageHere: 'Digite a mensagem aqui',
    enterYourDefaultContactMethod: 'Por favor, insira seu método de contato padrão para encerrar sua conta.',
    // Explains why closing is blocked for a sole administrator and gives both ways out: promote
    // another member or delete the workspace.
    onlyAdmin: ({workspaceName}) =>
        `Você é o único administrador de ${workspaceName}. Antes de fechar sua conta, torne outro membro administrador ou exclua o espaço de trabalho.`,
    reasonForLeavingPrompt: 'Que pena que você vai embora! Pode nos contar o motivo, para melhorarmos?',
} satisfies TranslationTable['closeAccountPage'];
