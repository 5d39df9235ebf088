/*
 * Holds the Spanish prompts and field labels for ordering a physical card, covering name, phone,
 * shipping address and a final confirmation. Everything is a fixed string, so nothing is validated
 * or formatted here. The header and getPhysicalCard entries share the same wording under separate
 * keys, so a change to one leaves the other as it was.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: 'Dirección',
    addressMessage: 'Introduce tu dirección de envío.',
    city: 'Ciudad',
    confirmMessage: 'Por favor, confirma tus datos a continuación.',
    country: 'País',
    estimatedDeliveryMessage: 'Tu tarjeta física llegará en 2-3 días laborales.',
    getPhysicalCard: 'Obtener tarjeta física',
    header: 'Obtener tarjeta física',
    legalFirstName: 'Nombre legal',
    legalLastName: 'Apellidos legales',
    legalName: 'Nombre completo',
    nameMessage: 'Introduce tu nombre y apellidos tal como aparecerán en tu tarjeta.',
    next: 'Siguiente',
    phoneMessage: 'Introduce tu número de teléfono.',
    phoneNumber: 'Número de teléfono',
    shipCard: 'Enviar tarjeta',
    state: 'Estado',
    streetAddress: 'Calle y número',
    zipPostcode: 'Código postal',
} satisfies TranslationTable['getPhysicalCard'];
