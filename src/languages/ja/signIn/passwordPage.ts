/*
 * Japanese texts for changing a known password. The prompt spells out the password rules, so it
 * must agree with the check that enforces them.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: 'パスワードを変更',
    changingYourPasswordPrompt: () => `パスワードを変更すると、${MAIL_DOMAIN}とNew Tallivoの両方のアカウントに反映されます。`,
    currentPassword: '現在のパスワード',
    newPassword: '新しいパスワード',
    newPasswordPrompt: '新しいパスワードは以前と異なる8文字以上のものにし、大文字、小文字、数字をそれぞれ1文字以上含めてください。',
} satisfies TranslationTable['passwordPage'];
