/*
 * Two failure messages for delayed submission: one for the submission frequency, the other for the
 * monthly setting, so the user knows which change was lost.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: 'Não foi possível alterar a frequência de envio. Por favor, tente novamente ou fale com o suporte.',
    monthlyOffsetErrorMessage: 'Não foi possível alterar a frequência mensal. Por favor, tente novamente ou fale com o suporte.',
} satisfies TranslationTable['workflowsDelayedSubmissionPage'];
