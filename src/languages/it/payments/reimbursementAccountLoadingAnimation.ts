/*
 * Italian text for a waiting screen shown while the user's account data is being examined.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: 'Stiamo esaminando i tuoi dati. Tra poco potrai continuare con i prossimi passi.',
    oneMoment: 'Un momento',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
