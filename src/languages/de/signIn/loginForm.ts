/*
 * German text for the form that asks for a phone number or email, with its errors.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: 'Die Kontodaten konnten nicht abgerufen werden. Bitte melden Sie sich erneut an.',
    error: {
        invalidFormatEmailLogin:
            'Die eingegebene E-Mail-Adresse ist ungültig. Bitte korrigieren Sie das Format und versuchen Sie es erneut.',
    },
    loginForm: 'Anmeldeformular',
    // Takes the name of the remembered user and asks, for instance, "Nicht Anna?", offering a way
    // to switch.
    notYou: ({user}) => `Nicht ${user}?`,
    phoneOrEmail: 'Telefon oder E-Mail',
} satisfies TranslationTable['loginForm'];
