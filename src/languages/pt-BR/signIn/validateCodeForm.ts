/*
 * Labels and errors for entering a magic code, with the authenticator or recovery code as a second
 * step. Expired, incorrect and empty magic codes have separate messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const validateCodeForm = {
    enterAuthenticatorCode: 'Por favor, insira o código do autenticador',
    enterRecoveryCode: 'Por favor, insira seu código de recuperação',
    error: {
        expiredMagicCode: 'Este código mágico expirou. Solicite um novo para continuar.',
        incorrectMagicCode: 'Código mágico incorreto ou inválido. Por favor, tente novamente ou solicite um novo código.',
        pleaseFillMagicCode: 'Por favor, insira seu código mágico',
        pleaseFillTwoFactorAuth: 'Por favor, insira seu código de autenticação de dois fatores',
    },
    magicCodeNotReceived: 'Não recebeu o código mágico?',
    // timeRemaining arrives already formatted: '00:30' gives 'em <a>00:30</a>'. The tag has no
    // target and only marks the countdown for styling.
    requestNewCode: ({timeRemaining}) => `Solicitar um novo código em <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Solicitar um novo código',
    requiredWhen2FAEnabled: 'Obrigatório quando a 2FA está ativada',
} satisfies TranslationTable['validateCodeForm'];
