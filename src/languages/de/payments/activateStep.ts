import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: 'Glückwunsch, Ihr Wallet ist eingerichtet und bereit für Zahlungen.',
    activatedTitle: 'Wallet aktiviert!',
    checkBackLaterMessage: 'Wir prüfen Ihre Angaben noch. Bitte schauen Sie später wieder vorbei.',
    checkBackLaterTitle: 'Einen Augenblick...',
    continueToPayment: 'Weiter zur Zahlung',
    continueToTransfer: 'Weiter zur Überweisung',
    headerTitle: 'Zahlungen aktivieren',
} satisfies TranslationTable['activateStep'];
