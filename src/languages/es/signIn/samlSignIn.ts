/*
 * Spanish texts shown while the user is being taken to their company's sign-in page.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: 'Abriendo el inicio de sesión único...',
    oneMoment: 'Un momento, te estamos llevando a la página de inicio de sesión de tu empresa.',
} satisfies TranslationTable['samlSignIn'];
