/*
 * Gives the Brazilian Portuguese text for viewing an attachment, including load failures and
 * locked PDFs. The password prompt is split around its link and reads "Por favor, insira a senha
 * para visualizá-lo."; the pieces carry no outer spaces.
 */
import type {TranslationTable} from '@src/languages/types';

export const attachmentView = {
    attachmentNotFound: 'Anexo não encontrado',
    failedToLoadPDF: 'Falha ao carregar o PDF',
    passwordIncorrect: 'Senha incorreta. Por favor, tente novamente.',
    passwordRequired: 'Por favor, insira uma senha',
    pdfPasswordForm: {
        afterLinkText: 'para visualizá-lo.',
        beforeLinkText: 'Por favor,',
        formLabel: 'Ver PDF',
        infoText: 'Este PDF é protegido por senha.',
        linkText: 'insira a senha',
        title: 'PDF protegido por senha',
    },
    retry: 'Tentar novamente',
    unknownFilename: 'Arquivo sem nome',
} satisfies TranslationTable['attachmentView'];
