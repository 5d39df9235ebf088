/*
 * Holds the Dutch waiting texts shown while submitted bank account details are being looked at.
 */
import type {TranslationTable} from '@src/languages/types';

export const reimbursementAccountLoadingAnimation = {
    explanationLine: 'We bekijken uw gegevens. U kunt zo verder met de volgende stappen.',
    oneMoment: 'Een ogenblik',
} satisfies TranslationTable['reimbursementAccountLoadingAnimation'];
