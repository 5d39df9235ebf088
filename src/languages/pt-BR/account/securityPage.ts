/*
 * Labels the security options and encourages the user to turn on two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'Voltar para a página de segurança',
    subtitle: 'Ative a autenticação de dois fatores para manter sua conta segura.',
    title: 'Opções de segurança',
} satisfies TranslationTable['securityPage'];
