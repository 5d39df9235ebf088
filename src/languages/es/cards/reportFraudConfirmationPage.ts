/*
 * Confirms in Spanish that the reported card is permanently deactivated and says when the new
 * virtual card will appear.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: 'Entendido, ¡gracias!',
    description:
        'Hemos desactivado tu tarjeta de forma permanente. Cuando vuelvas a ver los datos de tu tarjeta, tendrás disponible una nueva tarjeta virtual.',
    title: 'Fraude con tarjeta reportado',
} satisfies TranslationTable['reportFraudConfirmationPage'];
