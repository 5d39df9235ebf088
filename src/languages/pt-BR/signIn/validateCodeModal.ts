/*
 * Texts for the page opened from a magic link, covering a code to copy, an expired code, a
 * finished sign-in and a pending two-factor step. The or entry begins with a comma and has no
 * trailing space, so whatever follows it needs its own space.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeModal = {
    description: 'Insira-o onde você começou o login.',
    expiredCodeDescription: 'Volte ao dispositivo original e solicite um novo código',
    expiredCodeTitle: 'Código mágico expirado',
    or: ', ou',
    requestOneHere: 'solicite um aqui',
    signInHere: 'Entrar por aqui',
    successfulSignInDescription: 'Volte à aba original para continuar.',
    successfulSignInTitle: 'Você entrou!',
    tfaRequiredDescription: 'Por favor, insira o código de autenticação de dois fatores onde você está tentando entrar.',
    tfaRequiredTitle: 'Autenticação de dois fatores obrigatória',
    title: 'Aqui está seu código mágico',
} satisfies TranslationTable['validateCodeModal'];
