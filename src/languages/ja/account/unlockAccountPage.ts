/*
 * Tells the user in Japanese that the account is locked and that a chat is the way to unlock it.
 */
import type {TranslationTable} from '@src/languages/types';

export const unlockAccountPage = {
    accountLocked: 'アカウントはロック中です',
    chatToValetorToUnlock: 'Valetorとチャットしてセキュリティ上の問題を解決し、アカウントのロックを解除してください。',
    chatWithValetor: 'Valetorとチャット',
    yourAccountIsLocked: 'アカウントがロックされています',
} satisfies TranslationTable['unlockAccountPage'];
