/*
 * Spanish text for viewing attachments, including PDFs that need a password. In pdfPasswordForm,
 * beforeLinkText, linkText and afterLinkText form one sentence in that order, and none carries the
 * spaces that must separate them.
 */
import type {TranslationTable} from '@src/languages/types';

export const attachmentView = {
    attachmentNotFound: 'Archivo adjunto no encontrado',
    failedToLoadPDF: 'No se pudo cargar el PDF',
    passwordIncorrect: 'Contraseña incorrecta. Por favor, inténtalo de nuevo.',
    passwordRequired: 'Por favor, introduce una contraseña',
    pdfPasswordForm: {
        afterLinkText: 'para verlo.',
        beforeLinkText: 'Por favor',
        formLabel: 'Ver PDF',
        infoText: 'Este PDF está protegido con contraseña.',
        linkText: 'introduce la contraseña',
        title: 'PDF protegido con contraseña',
    },
    retry: 'Reintentar',
    unknownFilename: 'Archivo sin nombre',
} satisfies TranslationTable['attachmentView'];
