/*
 * Italian texts for the wallet activation step, covering two outcomes: activated, or still under
 * examination. The two continue labels separate going on to a payment from going on to a transfer.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: 'Complimenti, il tuo portafoglio è configurato e pronto per i pagamenti.',
    activatedTitle: 'Portafoglio attivato!',
    checkBackLaterMessage: 'Stiamo ancora esaminando i tuoi dati. Ricontrolla più tardi.',
    checkBackLaterTitle: 'Solo un minuto...',
    continueToPayment: 'Procedi al pagamento',
    continueToTransfer: 'Procedi al trasferimento',
    headerTitle: 'Abilita pagamenti',
} satisfies TranslationTable['activateStep'];
