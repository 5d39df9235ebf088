import CONST from '@src/constants/CONST';
import {EXAMPLE_ALIAS, MAIL_DOMAIN} from '@src/languages/shared/contactDetails';

export const emailDeliveryFailurePage = {
    confirmThat: ({login}: {login: string}) =>
        `<strong>Confirm that ${login} is spelled correctly and is a real, deliverable email address.</strong> Email aliases such as "${EXAMPLE_ALIAS}" must have access to their own email inbox for it to be a valid Tallivo login.`,
    ensureYourEmailClient: () =>
        `<strong>Ensure your email client allows ${MAIL_DOMAIN} emails.</strong> You can find directions on how to complete this step <a href="${CONST.SET_NOTIFICATION_LINK}">here</a> but you may need your IT department to help configure your email settings.`,
    onceTheAbove: () =>
        `Once the above steps are completed, please reach out to <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a> to unblock your login.`,
    ourEmailProvider: ({login}: {login: string}) =>
        `Our email provider has temporarily suspended emails to ${login} due to delivery issues. To unblock your login, please follow these steps:`,
};
