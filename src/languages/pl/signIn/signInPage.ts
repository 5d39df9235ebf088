/*
 * Polish texts for the sign-in page, covering new and returning users, codes by e-mail or SMS, and
 * company sign-in. Titles come in variants for each situation, such as titleCodeByEmail and
 * titleCodeByPhone.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    // Works for an e-mail address or a phone number, since it does not name the channel.
    codeSentTo: ({login}) => `Wprowadź magiczny kod wysłany na ${login}. Powinien dotrzeć w ciągu minuty lub dwóch.`,
    emailSuspendedTitle: 'Nasze e-maile do Ciebie nie docierają',
    newCodeSent: 'Wysłaliśmy Ci nowy kod.',
    // For a login without an account; the code is promised only after the user joins.
    newHere: ({login}) => `Nie ma jeszcze konta dla ${login}. Dołącz, a wyślemy Ci magiczny kod.`,
    newHereTitle: 'Miło Cię poznać',
    orSignInWith: 'lub zaloguj się przez',
    phoneSuspendedTitle: 'Nasze SMS-y do Ciebie nie docierają',
    phoneValidatedTitle: 'Twój numer znów działa',
    secondaryLoginTitle: 'Ten login należy do innego konta',
    singleSignOn: 'Zaloguj się przez SSO',
    // Explains why no code is offered: the company signs its people in on its own page.
    singleSignOnRequired: ({login}) => `Firma, do której należy ${login}, loguje swoich pracowników na własnej stronie.`,
    singleSignOnTitle: 'Loguje Cię Twoja firma',
    startHere: 'Pierwszy raz czy kolejny, zacznij od adresu e-mail lub numeru telefonu.',
    title: 'Dobrze Cię widzieć',
    titleCodeByEmail: 'Sprawdź pocztę',
    titleCodeByPhone: 'Sprawdź SMS-y',
} satisfies TranslationTable['signInPage'];
