/*
 * Gives the Japanese PDF progress and error texts, plus a label that places an item inside a named
 * workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: 'PDFの生成中にエラーが発生しました',
    generatingPDF: 'PDFを生成中...',
    inWorkspace: ({policyName}) => `${policyName}内`,
    waitForPDF: 'PDFを生成しています。しばらくお待ちください',
} satisfies TranslationTable['reportDetailsPage'];
