/*
 * German texts telling users that their account is locked and that answering security questions in
 * a chat unlocks it.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'Konto gesperrt',
    chatToValetorToUnlock: 'Chatten Sie mit Valetor, um Sicherheitsfragen zu klären und Ihr Konto freizuschalten.',
    chatWithValetor: 'Chatten Sie mit Valetor',
    yourAccountIsLocked: 'Ihr Konto ist gesperrt',
} satisfies TranslationTable['unlockAccountPage'];
