/*
 * Reassures the user in Simplified Chinese while submitted information is being checked.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: '我们正在查看您的信息。您很快就可以继续下一步。',
    oneMoment: '请稍等',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
