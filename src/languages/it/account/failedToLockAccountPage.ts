/*
 * Supplies the Italian title, explanation and chat button label for when locking an account did
 * not succeed.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Chatta con Valetor',
    failedToLockAccount: "Impossibile bloccare l'account",
    failedToLockAccountDescription: 'Non siamo riusciti a bloccare il tuo account. Chatta con Valetor per risolvere il problema.',
} satisfies TranslationTable['failedToLockAccountPage'];
