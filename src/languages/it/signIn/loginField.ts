/*
 * Gives the Italian prompts for a login that isn't validated yet, one for email and one for phone,
 * each offering to resend the link through its own channel.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated:
        "L'email non è stata convalidata. Fai clic sul pulsante per ricevere di nuovo il link di convalida via email.",
    numberHasNotBeenValidated:
        'Il numero non è stato convalidato. Fai clic sul pulsante per ricevere di nuovo il link di convalida via SMS.',
} satisfies TranslationTable['loginField'];
