/*
 * Gives the Spanish wording for wallet activation, with separate title and message pairs for a
 * finished setup and for one whose details are still under review.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: '¡Felicidades! Tu billetera está configurada y lista para hacer pagos.',
    activatedTitle: '¡Billetera activada!',
    checkBackLaterMessage: 'Todavía estamos revisando tu información. Por favor, vuelve más tarde.',
    checkBackLaterTitle: 'Un momento...',
    continueToPayment: 'Continuar al pago',
    continueToTransfer: 'Continuar a la transferencia',
    headerTitle: 'Habilitar pagos',
} satisfies TranslationTable['activateStep'];
