/*
 * Chinese status texts for PDF generation, plus a phrase locating a report in its workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: '生成PDF时出现错误。',
    generatingPDF: '正在生成PDF...',
    inWorkspace: ({policyName}) => `在${policyName}中`,
    waitForPDF: '正在生成PDF，请稍候',
} satisfies TranslationTable['reportDetailsPage'];
