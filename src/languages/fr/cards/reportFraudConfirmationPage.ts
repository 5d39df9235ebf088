/*
 * French confirmation shown once a card has been shut down for fraud, pointing the user to the
 * replacement virtual card.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: 'Compris, merci !',
    description:
        'Nous avons définitivement désactivé votre carte. Une nouvelle carte virtuelle vous attend dans les détails de votre carte.',
    title: 'Fraude à la carte signalée',
} satisfies TranslationTable['reportFraudConfirmationPage'];
