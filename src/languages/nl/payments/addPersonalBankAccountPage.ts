/*
 * Holds the Dutch result messages, account label and password prompt for adding a personal bank
 * account, including the notice for an account that was added before.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'Deze rekening is al toegevoegd.',
    chooseAccountLabel: 'Rekening',
    enterPassword: 'Voer het Tallivo-wachtwoord in',
    successMessage: 'Gefeliciteerd, je bankrekening is ingesteld en klaar om terugbetalingen te ontvangen.',
    successTitle: 'Persoonlijke bankrekening toegevoegd!',
} satisfies TranslationTable['addPersonalBankAccountPage'];
