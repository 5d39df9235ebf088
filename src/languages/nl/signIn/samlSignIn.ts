/*
 * Dutch waiting texts shown while single sign-on starts and the user is redirected.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: 'Eenmalige aanmelding wordt gestart...',
    oneMoment: 'Een ogenblik, we brengen je naar de inlogpagina van je bedrijf.',
} satisfies TranslationTable['samlSignIn'];
