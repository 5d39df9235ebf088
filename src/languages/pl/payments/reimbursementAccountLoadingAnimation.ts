/*
 * Polish texts shown while the user's details are being checked before the next steps.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: 'Sprawdzamy Twoje dane. Za chwilę przejdziesz do następnych kroków.',
    oneMoment: 'Chwileczkę',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
