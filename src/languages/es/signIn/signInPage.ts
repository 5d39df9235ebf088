/*
 * Supplies the Spanish headings and explanations for the sign-in page, covering magic codes, new
 * accounts, suspended delivery and single sign-on. Separate titles for email and phone let the
 * page tell the user where to look for the code.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    // Names the login the code went to, so a mistyped one can be noticed.
    codeSentTo: ({login}) => `Introduce el código mágico que enviamos a ${login}. Debería llegar en uno o dos minutos.`,
    emailSuspendedTitle: 'Nuestros correos no te llegan',
    newCodeSent: 'Te hemos enviado un código nuevo.',
    // Shown for a login without an account; it invites the user to join and promises a code.
    newHere: ({login}) => `Aún no hay una cuenta para ${login}. Únete y te enviaremos un código mágico.`,
    newHereTitle: 'Un placer conocerte',
    orSignInWith: 'o inicia sesión con',
    phoneSuspendedTitle: 'Nuestros mensajes no te llegan',
    phoneValidatedTitle: 'Tu número vuelve a funcionar',
    secondaryLoginTitle: 'Este inicio de sesión pertenece a otra cuenta',
    singleSignOn: 'Usar el inicio de sesión único',
    // Speaks of the company behind the login, since that company's own page lets its staff in.
    singleSignOnRequired: ({login}) => `La empresa de ${login} da acceso a su personal desde su propia página.`,
    singleSignOnTitle: 'Inicia sesión con tu empresa',
    startHere: 'Sea tu primera vez o no, todo empieza con tu correo electrónico o tu número de teléfono.',
    title: 'Qué alegría verte',
    titleCodeByEmail: 'Revisa tu correo',
    titleCodeByPhone: 'Revisa tus mensajes',
} satisfies TranslationTable['signInPage'];
