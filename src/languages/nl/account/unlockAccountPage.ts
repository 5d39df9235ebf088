/*
 * Dutch texts shown while an account is locked, pointing the user to a support chat that can
 * unlock it.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'Account vergrendeld',
    chatToValetorToUnlock: 'Chat met Valetor om de beveiligingskwestie op te lossen en uw account te ontgrendelen.',
    chatWithValetor: 'Chat met Valetor',
    yourAccountIsLocked: 'Uw account is vergrendeld',
} satisfies TranslationTable['unlockAccountPage'];
