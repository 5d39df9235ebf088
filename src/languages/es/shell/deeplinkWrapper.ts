/*
 * Spanish text for moving a signed-in user from the browser to the desktop app. The or entry
 * starts with a comma, so it joins straight onto the text before it.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: 'continúa en la aplicación web',
    doNotSeePrompt: '¿No ves el aviso?',
    expired: 'Tu sesión ha caducado.',
    launching: 'Abriendo Tallivo',
    loggedInAs: ({email}) =>
        `Has iniciado sesión como ${email}. Elige "Abrir enlace" en el aviso para entrar en la aplicación de escritorio con esta cuenta.`,
    or: ', o',
    signIn: 'Por favor, vuelve a iniciar sesión.',
    tryAgain: 'Inténtalo de nuevo',
} satisfies TranslationTable['deeplinkWrapper'];
