/*
 * Confirms in Italian that card fraud was reported, telling the user that the old card is
 * permanently deactivated and a new virtual one awaits.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: 'Capito, grazie!',
    description:
        'Abbiamo disattivato definitivamente la tua carta. Quando tornerai ai dettagli della carta, ne troverai una nuova virtuale.',
    title: 'Frode sulla carta segnalata',
} satisfies TranslationTable['reportFraudConfirmationPage'];
