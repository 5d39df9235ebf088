/*
 * Holds the Spanish wording for the agreements a user accepts before a business bank account is
 * added. Unlike the type, the two address constants are real run-time imports, so the links follow
 * the shared contact details.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: 'Agregar y aceptar cuenta bancaria',
    agreements: 'Acuerdos',
    error: {
        authorized: 'Debe ser un directivo con autorización para operar la cuenta bancaria comercial',
        certify: 'Por favor, certifique que la información es verdadera y exacta',
        consent: 'Por favor, acepte el aviso de privacidad',
    },
    // Takes no arguments; being a function, it reads the address when called, not while the module
    // loads. The Accessibility entry below repeats the sentence without the link, so edit both
    // together.
    iAcceptTheTermsAndConditions: () => `Acepto los <a href="${PAYMENT_PROVIDER_TERMS_URL}">términos y condiciones</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: 'Acepto los términos y condiciones.',
    iAmAuthorized: 'Estoy autorizado a usar la cuenta bancaria comercial para gastos de la empresa.',
    iCertify: 'Certifico que la información proporcionada es verdadera y exacta.',
    // Built like the terms entry, and likewise paired with a link-free copy that must keep the
    // same wording.
    iConsentToThePrivacyNotice: () => `Doy mi consentimiento para el <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">aviso de privacidad</a>.`,
    iConsentToThePrivacyNoticeAccessibility: 'Doy mi consentimiento para el aviso de privacidad.',
    pleaseConfirm: 'Por favor, confirme los siguientes acuerdos',
    regulationRequiresUs: 'La normativa nos exige verificar la identidad de cualquier persona que posea más del 25% del negocio.',
} satisfies TranslationTable['agreementsStep'];
