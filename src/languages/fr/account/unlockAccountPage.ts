/*
 * Supplies the French text telling a user that the account is locked and that chatting with
 * Valetor can unblock it.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'Compte verrouillé',
    chatToValetorToUnlock: 'Discutez avec Valetor pour résoudre les problèmes de sécurité et débloquer votre compte.',
    chatWithValetor: 'Discuter avec Valetor',
    yourAccountIsLocked: 'Votre compte est verrouillé',
} satisfies TranslationTable['unlockAccountPage'];
