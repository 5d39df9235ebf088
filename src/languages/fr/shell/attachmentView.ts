/*
 * Provides the French text for viewing an attachment, including load failures and
 * password-protected PDFs. In pdfPasswordForm, the before, link and after texts form one sentence
 * in that order; none has outer spaces, so the spacing must come from where they are joined.
 */
import type {TranslationTable} from '@src/languages/types';

export const attachmentView = {
    attachmentNotFound: 'Pièce jointe introuvable',
    failedToLoadPDF: 'Échec du chargement du fichier PDF',
    passwordIncorrect: 'Mot de passe incorrect. Veuillez réessayer.',
    passwordRequired: 'Veuillez entrer un mot de passe',
    pdfPasswordForm: {
        afterLinkText: 'pour le voir.',
        beforeLinkText: "S'il vous plaît",
        formLabel: 'Voir le PDF',
        infoText: 'Ce PDF est protégé par un mot de passe.',
        linkText: 'entrez le mot de passe',
        title: 'PDF protégé par mot de passe',
    },
    retry: 'Réessayer',
    unknownFilename: 'Nom de fichier inconnu',
} satisfies TranslationTable['attachmentView'];
