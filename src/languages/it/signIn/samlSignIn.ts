/*
 * Gives the Italian waiting texts for the move to a company's own sign-in page.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: 'Avvio del single sign-on...',
    oneMoment: 'Un momento, ti portiamo alla pagina di accesso della tua azienda.',
} satisfies TranslationTable['samlSignIn'];
