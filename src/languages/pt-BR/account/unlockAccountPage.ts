/*
 * Tells the owner of a locked account that unlocking goes through a chat with Valetor to settle
 * security issues.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'Conta bloqueada',
    chatToValetorToUnlock: 'Converse com o Valetor para resolver as questões de segurança e desbloquear sua conta.',
    chatWithValetor: 'Converse com o Valetor',
    yourAccountIsLocked: 'Sua conta está bloqueada',
} satisfies TranslationTable['unlockAccountPage'];
