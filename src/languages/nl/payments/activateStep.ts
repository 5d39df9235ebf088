/*
 * Gives the Dutch texts for enabling the wallet. Title and message come in pairs, one for an
 * activated wallet and one for details still being checked.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: 'Gefeliciteerd, je portemonnee is ingesteld en klaar voor betalingen.',
    activatedTitle: 'Wallet geactiveerd!',
    checkBackLaterMessage: 'We controleren je gegevens nog. Kom later terug.',
    checkBackLaterTitle: 'Een ogenblik...',
    continueToPayment: 'Doorgaan naar betaling',
    continueToTransfer: 'Doorgaan naar overboeking',
    headerTitle: 'Betalingen inschakelen',
} satisfies TranslationTable['activateStep'];
