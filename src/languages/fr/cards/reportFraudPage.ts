/*
 * French texts for reporting fraud on a virtual card, warning that deactivation is permanent;
 * title and reportVirtualCardFraud carry the same wording under separate keys.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'Désactiver la carte',
    description:
        'Si les informations de votre carte virtuelle ont été volées ou compromises, nous désactiverons définitivement votre carte et vous fournirons une nouvelle carte virtuelle avec un nouveau numéro.',
    reportVirtualCardFraud: 'Signaler une fraude à la carte virtuelle',
    title: 'Signaler une fraude à la carte virtuelle',
} satisfies TranslationTable['reportFraudPage'];
