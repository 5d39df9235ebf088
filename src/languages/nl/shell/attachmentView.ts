/*
 * Supplies the Dutch wording for viewing an attachment, including PDFs that need a password. The
 * password prompt is split around a link: beforeLinkText, linkText and afterLinkText form one
 * sentence in that order, and as none has outer spaces, whoever joins them must add the spacing.
 */
import type {TranslationTable} from '@src/languages/types';

export const attachmentView = {
    attachmentNotFound: 'Bijlage niet gevonden',
    failedToLoadPDF: 'PDF-bestand kan niet worden geladen',
    passwordIncorrect: 'Onjuist wachtwoord. Probeer het opnieuw.',
    passwordRequired: 'Voer een wachtwoord in alstublieft',
    pdfPasswordForm: {
        afterLinkText: 'om hem te bekijken.',
        beforeLinkText: 'Voer',
        formLabel: 'PDF bekijken',
        infoText: 'Deze PDF is beveiligd met een wachtwoord.',
        linkText: 'het wachtwoord in',
        title: 'Met wachtwoord beveiligde PDF',
    },
    retry: 'Opnieuw proberen',
    unknownFilename: 'Onbekende bestandsnaam',
} satisfies TranslationTable['attachmentView'];
