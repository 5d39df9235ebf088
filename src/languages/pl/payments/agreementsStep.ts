/*
 * Polish texts for the consents given before a bank account is added. Each checkbox sentence with
 * a link comes as a function that returns HTML, with a plain string beside it under a name ending
 * in Accessibility. The link targets come from shared constants, so no address is written here.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: 'Zaakceptuj i dodaj konto bankowe',
    agreements: 'Zgody',
    error: {
        authorized: 'Musisz być osobą z kierownictwa upoważnioną do obsługi konta bankowego firmy',
        certify: 'Proszę potwierdzić, że informacje są prawdziwe i dokładne.',
        consent: 'Proszę wyrazić zgodę na politykę prywatności',
    },
    // Takes no arguments but is still called like the other functions. Its wording must stay in
    // step with the Accessibility string below, which is the same sentence without the tag.
    iAcceptTheTermsAndConditions: () => `Akceptuję <a href="${PAYMENT_PROVIDER_TERMS_URL}">regulamin</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: 'Akceptuję regulamin.',
    iAmAuthorized: 'Mam upoważnienie do opłacania wydatków firmowych z firmowego konta bankowego.',
    iCertify: 'Oświadczam, że podane informacje są prawdziwe i dokładne.',
    // The link covers only the object of the sentence, already in the accusative that "zgodę na"
    // requires.
    iConsentToThePrivacyNotice: () => `Wyrażam zgodę na <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">politykę prywatności</a>.`,
    iConsentToThePrivacyNoticeAccessibility: 'Wyrażam zgodę na politykę prywatności.',
    pleaseConfirm: 'Potwierdź poniższe zgody',
    regulationRequiresUs: 'Przepisy wymagają od nas weryfikacji tożsamości każdej osoby, która posiada ponad 25% udziałów w firmie.',
} satisfies TranslationTable['agreementsStep'];
