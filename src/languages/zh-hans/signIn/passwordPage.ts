/*
 * Chinese wording for changing a password, including its composition rules.
 */
import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const passwordPage = {
    changePassword: '更改密码',
    // Names both accounts because the change applies to each of them.
    changingYourPasswordPrompt: () => `更改密码将同时更新您在 ${MAIL_DOMAIN} 和 New Tallivo 账户的密码。`,
    currentPassword: '当前密码',
    newPassword: '新密码',
    newPasswordPrompt: '新密码必须与旧密码不同，且至少包含8个字符、1个大写字母、1个小写字母和1个数字。',
} satisfies TranslationTable['passwordPage'];
