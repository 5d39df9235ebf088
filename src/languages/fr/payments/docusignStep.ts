/*
 * Supplies the French wording for a step where the user signs a debit authorisation online and
 * uploads the signed copy. Several entries are parallel versions of one instruction, differing in
 * the form they name: an ACH authorisation, a DEFT form or a direct debit mandate. Pick the entry
 * by form, since they are not interchangeable.
 */
import type {TranslationTable} from '@src/languages/types';

export const docusignStep = {
    pleaseComplete:
        "Veuillez remplir le formulaire d'autorisation ACH via le lien Docusign ci-dessous, puis déposer ici l'exemplaire signé afin que nous puissions prélever les fonds directement sur votre compte bancaire",
    pleaseCompleteTheBusinessAccount: 'Veuillez remplir le mandat de prélèvement de la demande de compte professionnel',
    pleaseCompleteTheDirect:
        "Veuillez remplir le mandat de prélèvement via le lien Docusign ci-dessous, puis déposer ici l'exemplaire signé afin que nous puissions prélever les fonds directement sur votre compte bancaire.",
    pleaseUpload: 'Veuillez déposer le formulaire DEFT et la page de signature Docusign',
    pleaseUploadTheDirect: 'Veuillez déposer le mandat de prélèvement et la page de signature Docusign',
    subheader: 'Formulaire Docusign',
    takeMeTo: 'Aller à Docusign',
    uploadAdditional: 'Déposer des documents supplémentaires',
} satisfies TranslationTable['docusignStep'];
