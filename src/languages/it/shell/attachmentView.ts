/*
 * Provides the Italian text for viewing an attachment, including loading errors and the prompt for
 * a protected PDF.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * In pdfPasswordForm the prompt is split around a link: beforeLinkText, linkText and afterLinkText
 * read in that order as "Per favore inserisci la password per visualizzarlo."
 */
export const attachmentView = {
    attachmentNotFound: 'Allegato non trovato',
    failedToLoadPDF: 'Impossibile caricare il file PDF',
    passwordIncorrect: 'Password errata. Riprova.',
    passwordRequired: 'Inserisci una password',
    pdfPasswordForm: {
        afterLinkText: 'per visualizzarlo.',
        beforeLinkText: 'Per favore',
        formLabel: 'Visualizza PDF',
        infoText: 'Questo PDF è protetto da password.',
        linkText: 'inserisci la password',
        title: 'PDF protetto da password',
    },
    retry: 'Riprova',
    unknownFilename: 'Nome file sconosciuto',
} satisfies TranslationTable['attachmentView'];
