/*
 * Polish notices for an unverified login. The e-mail and phone versions differ in how the link is
 * sent: by e-mail or by SMS.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated: 'Adres e-mail nie został zweryfikowany. Kliknij przycisk, aby ponownie wysłać link weryfikacyjny e-mailem.',
    numberHasNotBeenValidated: 'Numer nie został zweryfikowany. Kliknij przycisk, aby ponownie wysłać link weryfikacyjny SMS-em.',
} satisfies TranslationTable['loginField'];
