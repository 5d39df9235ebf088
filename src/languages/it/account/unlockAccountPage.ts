/*
 * Supplies the Italian texts telling a user that the account is locked and that chatting with
 * support can unlock it.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'Account bloccato',
    chatToValetorToUnlock: 'Chatta con Valetor per risolvere i problemi di sicurezza e sbloccare il tuo account.',
    chatWithValetor: 'Chatta con Valetor',
    yourAccountIsLocked: 'Il tuo account è bloccato',
} satisfies TranslationTable['unlockAccountPage'];
