import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: 'Akzeptieren und Bankkonto hinzufügen',
    agreements: 'Vereinbarungen',
    error: {
        authorized: 'Sie müssen eine leitende Person mit der Berechtigung sein, das Geschäftskonto zu führen.',
        certify: 'Bitte bestätigen Sie, dass die Angaben wahr und korrekt sind',
        consent: 'Bitte stimmen Sie der Datenschutzerklärung zu',
    },
    iAcceptTheTermsAndConditions: () => `Ich akzeptiere die <a href="${PAYMENT_PROVIDER_TERMS_URL}">Allgemeinen Geschäftsbedingungen</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: 'Ich akzeptiere die Allgemeinen Geschäftsbedingungen.',
    iAmAuthorized: 'Ich bin berechtigt, das Geschäftskonto für Geschäftsausgaben zu verwenden.',
    iCertify: 'Ich bestätige, dass die angegebenen Informationen wahr und korrekt sind.',
    iConsentToThePrivacyNotice: () => `Ich stimme der <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">Datenschutzerklärung</a> zu.`,
    iConsentToThePrivacyNoticeAccessibility: 'Ich stimme der Datenschutzerklärung zu.',
    pleaseConfirm: 'Bitte bestätigen Sie die folgenden Vereinbarungen',
    regulationRequiresUs:
        'Wir sind gesetzlich verpflichtet, die Identität jeder Person zu prüfen, die mehr als 25% des Unternehmens besitzt.',
} satisfies TranslationTable['agreementsStep'];
