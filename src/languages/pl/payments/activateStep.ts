/*
 * Lists the Polish messages for switching on payments: the wallet is active, the check is still
 * running, or the user moves on to a payment or a transfer. Everything is a fixed string.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: 'Gratulacje, Twój portfel jest skonfigurowany i gotowy do płatności.',
    activatedTitle: 'Portfel aktywowany!',
    checkBackLaterMessage: 'Nadal sprawdzamy Twoje dane. Zajrzyj tu później.',
    checkBackLaterTitle: 'Chwileczkę...',
    continueToPayment: 'Przejdź do płatności',
    continueToTransfer: 'Przejdź do przelewu',
    headerTitle: 'Włącz płatności',
} satisfies TranslationTable['activateStep'];
