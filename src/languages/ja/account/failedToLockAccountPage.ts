/*
 * Supplies Japanese wording for a failed attempt to lock an account, pointing the user to chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: 'Valetorとチャット',
    failedToLockAccount: 'アカウントをロックできませんでした',
    failedToLockAccountDescription: 'アカウントをロックできませんでした。解決するにはValetorとチャットしてください。',
} satisfies TranslationTable['failedToLockAccountPage'];
