/*
 * Tells a person that mail to their login was suspended and how to have it unblocked.
 */
import CONST from './constants';

export const emailDeliveryFailurePage = {
    confirmThat: ({login}: {login: string}) => `Confirm that ${login}`,
    ensureYourEmailClient: 'Ensure your email client',
    // Uses one constant for both the mail link and its visible text, so the two can't drift apart.
    onceTheAbove: () =>
        `Once the above steps are completed, please reach out to <a href="mailto:${CONST.EMAIL.VALETOR}">${CONST.EMAIL.VALETOR}</a> to unblock your login.`,
    ourEmailProvider: ({login}: {login: string}) =>
        `Our email provider has temporarily suspended emails to ${login} due to delivery issues. To unblock your login, please follow these steps:`,
};
