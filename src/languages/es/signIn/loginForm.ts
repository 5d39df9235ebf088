/*
 * Spanish texts for the form that asks for a phone number or email address, including its format
 * and account-lookup errors.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginForm = {
    cannotGetAccountDetails: 'No se pudieron obtener los datos de la cuenta. Por favor, intenta iniciar sesión de nuevo.',
    error: {
        invalidFormatEmailLogin: 'El correo electrónico no es válido. Corrige el formato e inténtalo de nuevo.',
    },
    loginForm: 'Formulario de inicio de sesión',
    // The value of user is placed directly before the closing question mark, so it should carry no
    // punctuation.
    notYou: ({user}) => `¿No eres ${user}?`,
    phoneOrEmail: 'Número de teléfono o correo electrónico',
} satisfies TranslationTable['loginForm'];
