/*
 * Explains in Spanish, before a virtual card is reported, that the current card will be
 * permanently deactivated and replaced by one with another number.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'Desactivar tarjeta',
    description:
        'Si los datos de tu tarjeta virtual han sido robados o están en riesgo, desactivaremos tu tarjeta actual de forma permanente y le proporcionaremos una nueva tarjeta virtual con otro número.',
    reportVirtualCardFraud: 'Reportar fraude con la tarjeta virtual',
    title: 'Reportar fraude con la tarjeta virtual',
} satisfies TranslationTable['reportFraudPage'];
