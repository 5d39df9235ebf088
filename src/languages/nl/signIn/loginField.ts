/*
 * Supplies the Dutch notices for an unvalidated login, separate for email and phone because the
 * link is resent by email or by text message.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated: 'Het e-mailadres is niet gevalideerd. Klik op de knop om de validatielink opnieuw per e-mail te sturen.',
    numberHasNotBeenValidated: 'Het nummer is niet gevalideerd. Klik op de knop om de validatielink opnieuw per sms te sturen.',
} satisfies TranslationTable['loginField'];
