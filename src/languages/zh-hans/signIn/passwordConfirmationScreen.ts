/*
 * Chinese confirmation that a new password has been saved.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: '一切就绪。请妥善保管您的新密码。',
    passwordUpdated: '密码已更新！',
} satisfies TranslationTable['passwordConfirmationScreen'];
