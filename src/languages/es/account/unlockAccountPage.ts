/*
 * Provides the Spanish texts telling a user that their account is locked and that unlocking goes
 * through the support chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'Cuenta bloqueada',
    chatToValetorToUnlock: 'Chatea con Valetor para resolver los problemas de seguridad y desbloquear tu cuenta.',
    chatWithValetor: 'Chatear con Valetor',
    yourAccountIsLocked: 'Tu cuenta está bloqueada',
} satisfies TranslationTable['unlockAccountPage'];
