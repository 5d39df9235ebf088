/*
 * Words the consent step for a business bank account in Dutch. The two link targets come from
 * shared constants, so translations do not hold their own copies of them. The error texts match
 * the three confirmations on authority, accuracy and privacy.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: 'Accepteren en bankrekening toevoegen',
    agreements: 'Overeenkomsten',
    error: {
        authorized: 'U moet een bestuurder zijn die bevoegd is om de zakelijke bankrekening te beheren',
        certify: 'Verklaar dat de gegevens juist en nauwkeurig zijn',
        consent: 'Ga akkoord met de privacyverklaring',
    },
    // Takes no arguments; the function form reads the link target when called. The Accessibility
    // entry below repeats the sentence without markup, so change both together.
    iAcceptTheTermsAndConditions: () => `Ik accepteer de <a href="${PAYMENT_PROVIDER_TERMS_URL}">algemene voorwaarden</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: 'Ik accepteer de algemene voorwaarden.',
    iAmAuthorized: 'Ik ben bevoegd om de zakelijke bankrekening voor zakelijke uitgaven te gebruiken.',
    iCertify: 'Ik verklaar dat de verstrekte gegevens juist en nauwkeurig zijn.',
    // Built like the terms link above, with a plain twin below that has to keep the same wording.
    iConsentToThePrivacyNotice: () => `Ik ga akkoord met de <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">privacyverklaring</a>.`,
    iConsentToThePrivacyNoticeAccessibility: 'Ik ga akkoord met de privacyverklaring.',
    pleaseConfirm: 'Bevestig de onderstaande overeenkomsten',
    regulationRequiresUs: 'Regelgeving vereist dat we de identiteit verifiëren van elke persoon die meer dan 25% van het bedrijf bezit.',
} satisfies TranslationTable['agreementsStep'];
