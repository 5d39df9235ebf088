/*
 * Supplies the French wording for the agreements accepted when adding a business bank account,
 * with an error for consents left unticked. The link targets come from shared constants, so the
 * URLs are kept outside the translated text.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const agreementsStep = {
    accept: 'Accepter et ajouter un compte bancaire',
    agreements: 'Accords',
    error: {
        authorized: "Vous devez être un dirigeant autorisé à gérer le compte bancaire de l'entreprise.",
        certify: "Veuillez certifier que l'information est vraie et exacte.",
        consent: "Veuillez consentir à l'avis de confidentialité",
    },
    // Returns markup containing a link, while the Accessibility entry below repeats the sentence
    // as plain text. Change the two together so both say the same thing.
    iAcceptTheTermsAndConditions: () => `J'accepte les <a href="${PAYMENT_PROVIDER_TERMS_URL}">termes et conditions</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: "J'accepte les termes et conditions.",
    iAmAuthorized: "Je suis autorisé à utiliser le compte bancaire professionnel pour les dépenses de l'entreprise.",
    iCertify: 'Je certifie que les informations fournies sont vraies et exactes.',
    // Follows the same pairing as the terms entry, with a link version here and a plain version
    // below.
    iConsentToThePrivacyNotice: () => `J'accepte la <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">politique de confidentialité</a>.`,
    iConsentToThePrivacyNoticeAccessibility: "J'accepte la politique de confidentialité.",
    pleaseConfirm: 'Veuillez confirmer les accords ci-dessous',
    regulationRequiresUs: "La réglementation nous oblige à vérifier l'identité de toute personne qui possède plus de 25 % de l'entreprise.",
} satisfies TranslationTable['agreementsStep'];
