/*
 * German text shown while the user is redirected to the company's own sign-in page.
 */
import type {TranslationTable} from '@src/languages/types';

export const samlSignIn = {
    launching: 'Einmalanmeldung wird gestartet...',
    oneMoment: 'Einen Moment, wir leiten Sie zur Anmeldeseite Ihres Unternehmens weiter.',
} satisfies TranslationTable['samlSignIn'];
