/*
 * Supplies the French wording shown while submitted information is being looked over and the next
 * steps are pending.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: 'Nous examinons vos informations. Vous pourrez bientôt passer aux étapes suivantes.',
    oneMoment: 'Un instant',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
