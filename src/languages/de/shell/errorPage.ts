/*
 * German text for a failed request and for an invalid search.
 */
import type {TranslationTable} from '@src/languages/types';

export const errorPage = {
    subtitle: 'Ihre Anfrage konnte nicht abgeschlossen werden. Bitte versuchen Sie es später erneut.',
    // The line break follows the space after "Oops...", so true gives two lines and false gives
    // "Oops... Etwas ist schiefgelaufen" on one.
    title: ({isBreakLine}) => `Oops... ${isBreakLine ? '\n' : ''}Etwas ist schiefgelaufen`,
    wrongTypeSubtitle: 'Diese Suche ist ungültig. Passen Sie Ihre Suchkriterien an.',
} satisfies TranslationTable['errorPage'];
