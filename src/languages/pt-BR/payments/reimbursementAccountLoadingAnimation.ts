/*
 * Holds the Brazilian Portuguese waiting text shown while the user's submitted information is
 * being analysed.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: 'Estamos analisando suas informações. Em instantes você poderá seguir para as próximas etapas.',
    oneMoment: 'Um momento',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
