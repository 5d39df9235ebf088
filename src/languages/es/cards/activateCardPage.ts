/*
 * Provides the Spanish texts for activating a card with its last four digits. One error covers a
 * mismatch, the other too many wrong attempts. The PIN reminder says it will not be shown again,
 * so it belongs beside the visible PIN.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'Activar tarjeta',
    activatePhysicalCard: 'Activar tarjeta física',
    error: {
        thatDidNotMatch: 'No coincide con los últimos 4 dígitos de tu tarjeta. Por favor, inténtalo de nuevo.',
        throttled:
            'Has introducido mal los últimos 4 dígitos de tu Tarjeta Tallivo demasiadas veces. Si estás seguro de que son correctos, contacta con Valetor para resolverlo. Si no, inténtalo más tarde.',
    },
    pleaseEnterLastFour: 'Introduce los últimos cuatro dígitos de tu tarjeta.',
    rememberPin: 'Tu tarjeta está lista para usar. Recuerda este PIN: no se volverá a mostrar.',
} satisfies TranslationTable['activateCardPage'];
