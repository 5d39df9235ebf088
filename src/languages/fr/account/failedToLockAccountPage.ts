/*
 * Supplies the French messages for an account lock that did not succeed, directing the user to
 * chat with Valetor.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Discuter avec Valetor',
    failedToLockAccount: 'Échec du verrouillage du compte',
    failedToLockAccountDescription:
        "Nous n'avons pas pu verrouiller votre compte. Veuillez discuter avec Valetor pour résoudre ce problème.",
} satisfies TranslationTable['failedToLockAccountPage'];
