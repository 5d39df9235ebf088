/*
 * Tells the user that the account is locked and that unlocking starts with a support chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: '账户已锁定',
    chatToValetorToUnlock: '请与Valetor聊天，解决安全问题并解锁账户。',
    chatWithValetor: '与Valetor聊天',
    yourAccountIsLocked: '您的账户已被锁定',
} satisfies TranslationTable['unlockAccountPage'];
