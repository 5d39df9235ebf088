import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: 'Wir sehen uns Ihre Angaben an. Sie können gleich mit den nächsten Schritten fortfahren.',
    oneMoment: 'Einen Moment',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
