/*
 * Dutch texts for the sign-in screen, from the first greeting to code entry, single sign-on and
 * suspended contact methods. Entries that quote the login are functions; the rest are fixed
 * strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    // login is inserted unchanged, so it can be an email address or a phone number, and the caller
    // decides how it is formatted.
    codeSentTo: ({login}) => `Voer de magische code in die we naar ${login} hebben gestuurd. Die komt binnen een minuut of twee aan.`,
    emailSuspendedTitle: 'Onze e-mails komen niet aan',
    newCodeSent: 'We hebben een nieuwe code gestuurd.',
    newHere: ({login}) => `Er is nog geen account voor ${login}. Neem deel, dan sturen we een magische code.`,
    newHereTitle: 'Aangenaam',
    orSignInWith: 'of log in met',
    phoneSuspendedTitle: 'Onze berichten komen niet aan',
    phoneValidatedTitle: 'Het nummer werkt weer',
    secondaryLoginTitle: 'Deze login hoort bij een ander account',
    singleSignOn: 'Inloggen met eenmalige aanmelding',
    singleSignOnRequired: ({login}) => `Het bedrijf achter ${login} laat zijn mensen op een eigen pagina inloggen.`,
    singleSignOnTitle: 'Inloggen via uw bedrijf',
    startHere: 'Nieuw hier of weer terug: het begint met uw e-mailadres of telefoonnummer.',
    title: 'Fijn dat u er bent',
    titleCodeByEmail: 'Kijk in uw inbox',
    titleCodeByPhone: 'Kijk in uw berichten',
} satisfies TranslationTable['signInPage'];
