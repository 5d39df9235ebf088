/*
 * German text for an unverified login. Email and phone have separate messages because the
 * confirmation link is resent by a different route, email or SMS.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated:
        'Die E-Mail-Adresse wurde nicht verifiziert. Klicken Sie auf die Schaltfläche, um den Bestätigungslink erneut per E-Mail zu senden.',
    numberHasNotBeenValidated:
        'Die Nummer wurde nicht validiert. Klicken Sie auf die Schaltfläche, um den Bestätigungslink erneut per SMS zu senden.',
} satisfies TranslationTable['loginField'];
