/*
 * Japanese wording for viewing attachments and unlocking PDFs. In pdfPasswordForm, beforeLinkText,
 * linkText and afterLinkText join in that order into one sentence, so none can be reworded alone.
 */
import type {TranslationTable} from '@src/languages/types';

export const attachmentView = {
    attachmentNotFound: '添付ファイルが見つかりません',
    failedToLoadPDF: 'PDFファイルを読み込めませんでした',
    passwordIncorrect: 'パスワードが正しくありません。もう一度お試しください。',
    passwordRequired: 'パスワードを入力してください',
    pdfPasswordForm: {
        afterLinkText: 'してください。',
        beforeLinkText: '表示するには',
        formLabel: 'PDFを表示',
        infoText: 'このPDFはパスワードで保護されています。',
        linkText: 'パスワードを入力',
        title: 'パスワード保護されたPDF',
    },
    retry: '再試行',
    unknownFilename: '不明なファイル名',
} satisfies TranslationTable['attachmentView'];
