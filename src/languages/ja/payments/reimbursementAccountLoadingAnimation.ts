/*
 * Japanese wording for a wait while the user's information is checked.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: '情報を確認しています。まもなく次のステップに進めます。',
    oneMoment: '少々お待ちください',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
