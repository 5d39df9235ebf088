/*
 * German text for opening an attachment: a file that cannot be found, a PDF that does not load,
 * and the password prompt of a protected PDF. Its beforeLinkText, linkText and afterLinkText read
 * in that order as one sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const attachmentView = {
    attachmentNotFound: 'Anhang nicht gefunden',
    failedToLoadPDF: 'Die PDF-Datei konnte nicht geladen werden',
    passwordIncorrect: 'Falsches Passwort. Bitte versuchen Sie es erneut.',
    passwordRequired: 'Bitte geben Sie ein Passwort ein',
    pdfPasswordForm: {
        afterLinkText: 'um es anzusehen.',
        beforeLinkText: 'Bitte',
        formLabel: 'PDF anzeigen',
        infoText: 'Dieses PDF ist passwortgeschützt.',
        linkText: 'Passwort eingeben',
        title: 'Passwortgeschütztes PDF',
    },
    retry: 'Wiederholen',
    unknownFilename: 'Unbekannter Dateiname',
} satisfies TranslationTable['attachmentView'];
