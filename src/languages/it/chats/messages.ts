/*
 * Provides the Italian errors for an invalid email, an invalid phone number and an existing
 * member. The phone message takes its example number from CONST, so it follows the shared value.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: 'Email non valida',
    errorMessageInvalidPhone: () =>
        `Per favore, inserisci un numero di telefono valido senza parentesi o trattini. Se ti trovi al di fuori degli Stati Uniti, includi il tuo prefisso internazionale (ad es. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    userIsAlreadyMember: ({login, name}) => `${login} è già membro di ${name}`,
} satisfies TranslationTable['messages'];
