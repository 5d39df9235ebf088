/*
 * Dutch texts for reporting virtual card fraud, explaining before the user confirms that the card
 * is permanently replaced under a new number.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'Kaart deactiveren',
    description:
        'Als de gegevens van uw virtuele kaart zijn gestolen of uitgelekt, deactiveren we uw bestaande kaart definitief en krijgt u een nieuwe virtuele kaart met een nieuw nummer.',
    reportVirtualCardFraud: 'Fraude met virtuele kaart melden',
    title: 'Fraude met virtuele kaart melden',
} satisfies TranslationTable['reportFraudPage'];
