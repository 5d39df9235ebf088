/*
 * Dutch texts shown when locking an account fails, pointing the member to support chat for help.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Chat met Valetor',
    failedToLockAccount: 'Vergrendelen van account mislukt',
    failedToLockAccountDescription: 'We konden uw account niet vergrendelen. Chat met Valetor om dit op te lossen.',
} satisfies TranslationTable['failedToLockAccountPage'];
