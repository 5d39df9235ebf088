/*
 * Provides the Spanish texts shown when locking an account fails, sending the user to the support
 * chat to resolve it.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Chatear con Valetor',
    failedToLockAccount: 'No se pudo bloquear la cuenta',
    failedToLockAccountDescription: 'No hemos podido bloquear tu cuenta. Por favor, chatea con Valetor para resolver el problema.',
} satisfies TranslationTable['failedToLockAccountPage'];
