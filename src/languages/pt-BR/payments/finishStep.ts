/*
 * Holds the Brazilian Portuguese closing text of an account setup, which thanks the user, points
 * to the chat and encourages two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: 'Ative a autenticação de dois fatores (2FA) para evitar fraudes',
    iHaveA: 'Tenho uma dúvida',
    letsFinish: 'Vamos concluir no chat!',
    secure: 'Proteja sua conta',
    thanksFor:
        'Agradecemos as informações. Um agente de suporte dedicado vai analisá-las agora. Avisaremos se precisarmos de mais alguma coisa; enquanto isso, fale conosco se tiver dúvidas.',
    weTake: 'Levamos sua segurança a sério. Configure a 2FA agora para dar mais uma camada de proteção à sua conta.',
} satisfies TranslationTable['finishStep'];
