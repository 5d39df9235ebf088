/*
 * Italian texts for the agreements step of adding a business bank account: the statements to
 * accept and the errors for those left unaccepted. Link targets come from shared constants, so the
 * addresses are not repeated in the translation.
 */
import {PAYMENT_PROVIDER_PRIVACY_URL, PAYMENT_PROVIDER_TERMS_URL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * Each linked statement has an Accessibility twin with the same wording but no markup; change both
 * together.
 */
export const agreementsStep = {
    accept: 'Accetta e aggiungi il conto bancario',
    agreements: 'Accordi',
    error: {
        authorized: 'Devi essere un dirigente autorizzato a operare sul conto bancario aziendale.',
        certify: 'Si prega di certificare che le informazioni sono veritiere e accurate',
        consent: "Si prega di acconsentire all'informativa sulla privacy",
    },
    // Takes no arguments; the function only builds the link around the shared terms URL when
    // called.
    iAcceptTheTermsAndConditions: () => `Accetto i <a href="${PAYMENT_PROVIDER_TERMS_URL}">termini e le condizioni</a>.`,
    iAcceptTheTermsAndConditionsAccessibility: 'Accetto i termini e le condizioni.',
    iAmAuthorized: "Ho l'autorizzazione a usare il conto bancario aziendale per le spese aziendali.",
    iCertify: 'Certifico che le informazioni fornite sono veritiere e accurate.',
    // The link text begins with the preposition "all'", so the space before the anchor must stay
    // to separate it from "Acconsento".
    iConsentToThePrivacyNotice: () => `Acconsento <a href="${PAYMENT_PROVIDER_PRIVACY_URL}">all'informativa sulla privacy</a>.`,
    iConsentToThePrivacyNoticeAccessibility: "Acconsento all'informativa sulla privacy.",
    pleaseConfirm: 'Conferma gli accordi qui sotto',
    regulationRequiresUs: "La normativa ci impone di verificare l'identità di chiunque possieda più del 25% dell'azienda.",
} satisfies TranslationTable['agreementsStep'];
