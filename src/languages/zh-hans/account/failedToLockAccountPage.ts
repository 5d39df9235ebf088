/*
 * Says that locking the account failed and points to a support chat instead.
 */
import type {TranslationTable} from '@src/languages/types';

export const failedToLockAccountPage = {
    chatWithValetor: '与Valetor聊天',
    failedToLockAccount: '锁定账户失败',
    failedToLockAccountDescription: '我们无法锁定您的账户。请与Valetor聊天以解决此问题。',
} satisfies TranslationTable['failedToLockAccountPage'];
