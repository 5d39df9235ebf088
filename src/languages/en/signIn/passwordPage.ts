import {MAIL_DOMAIN} from '@src/languages/shared/contactDetails';

export const passwordPage = {
    changePassword: 'Change password',
    changingYourPasswordPrompt: () => `Changing your password will update it for both your ${MAIL_DOMAIN} and New Tallivo accounts.`,
    currentPassword: 'Current password',
    newPassword: 'New password',
    newPasswordPrompt:
        'Your new password must be different from your old password and contain at least 8 characters, 1 capital letter, 1 lowercase letter, and 1 number.',
};
