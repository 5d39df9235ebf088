/*
 * Provides the Brazilian Portuguese consent texts for adding a business bank account, plus the
 * error for each consent left unconfirmed. Link targets come from shared constants, so a changed
 * address is edited there and not in this translation.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: 'Aceitar e adicionar conta bancária',
    agreements: 'Acordos',
    error: {
        authorized: 'Você deve ser um dirigente com autorização para movimentar a conta bancária da empresa',
        certify: 'Por favor, declare que as informações são verdadeiras e exatas',
        consent: 'Por favor, concorde com o aviso de privacidade',
    },
    // Returns HTML with a link; the Accessibility entry below repeats the sentence without tags,
    // so both must be reworded together.
    iAcceptTheTermsAndConditions: () => `Aceito os <a href="${PAYMENT_PROVIDER_TERMS_URL}">termos e condições</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: 'Aceito os termos e condições.',
    iAmAuthorized: 'Tenho autorização para usar a conta bancária empresarial para gastos da empresa.',
    iCertify: 'Declaro que as informações fornecidas são verdadeiras e exatas.',
    // Follows the same pairing as the terms sentence, with the privacy address as its link target.
    iConsentToThePrivacyNotice: () => `Concordo com a <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">política de privacidade</a>.`,
    iConsentToThePrivacyNoticeAccessibility: 'Concordo com a política de privacidade.',
    pleaseConfirm: 'Por favor, confirme os acordos abaixo',
    regulationRequiresUs: 'A regulamentação exige que verifiquemos a identidade de qualquer indivíduo que possua mais de 25% do negócio.',
} satisfies TranslationTable['agreementsStep'];
