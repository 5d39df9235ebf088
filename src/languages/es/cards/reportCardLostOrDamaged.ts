/*
 * Provides the Spanish text for replacing a lost, stolen or damaged card, from the reason through
 * the address to the success message. The two info texts state different rules for the old card: a
 * damaged one keeps working until the new one is activated, while a lost or stolen one is
 * permanently deactivated as soon as the order is placed. Keep each beside its own reason.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: 'Dirección',
    addressError: 'La dirección es obligatoria',
    cardDamaged: 'Mi tarjeta está dañada',
    cardDamagedInfo:
        'La nueva tarjeta te llegará en 2-3 días laborables. La tarjeta actual seguirá funcionando hasta que actives la nueva.',
    cardLostOrStolen: 'He perdido mi tarjeta o me la han robado',
    cardLostOrStolenInfo:
        'Tu tarjeta actual se desactivará de forma permanente en cuanto hagas el pedido. La mayoría de las tarjetas llegan en pocos días hábiles.',
    confirmAddressTitle: 'Por favor, confirma la dirección de envío de tu nueva tarjeta.',
    deactivateCardButton: 'Desactivar tarjeta',
    nextButtonLabel: 'Siguiente',
    reasonError: 'El motivo es obligatorio',
    reasonTitle: '¿Por qué necesitas una tarjeta nueva?',
    screenTitle: 'Notificar la pérdida o deterioro de la tarjeta',
    shipNewCardButton: 'Enviar tarjeta nueva',
    successDescription: 'Tendrás que activarla cuando llegue, en unos días hábiles. Mientras tanto, puedes usar una tarjeta virtual.',
    successTitle: '¡Tu nueva tarjeta está en camino!',
} satisfies TranslationTable['reportCardLostOrDamaged'];
