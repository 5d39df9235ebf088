/*
 * Explains in Italian what reporting virtual card fraud does, namely permanent deactivation and a
 * replacement with a new number, and labels the related buttons.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudPage = {
    deactivateCard: 'Disattiva carta',
    description:
        'Se i dati della tua carta virtuale sono stati rubati o compromessi, la disattiveremo definitivamente e te ne forniremo una nuova con un nuovo numero.',
    reportVirtualCardFraud: 'Segnala frode sulla carta virtuale',
    title: 'Segnala frode sulla carta virtuale',
} satisfies TranslationTable['reportFraudPage'];
