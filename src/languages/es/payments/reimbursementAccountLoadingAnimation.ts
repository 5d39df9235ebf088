/*
 * Fixed Spanish strings that ask the user to wait while the submitted information is checked.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: 'Estamos revisando tu información. En breve podrás continuar con los siguientes pasos.',
    oneMoment: 'Un momento',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
