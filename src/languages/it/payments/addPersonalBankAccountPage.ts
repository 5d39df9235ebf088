/*
 * Italian texts for the personal bank account page: choosing an account, entering the password,
 * and the success or already-added result.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'Questo conto è già stato aggiunto.',
    chooseAccountLabel: 'Conto',
    enterPassword: 'Inserisci la password Tallivo',
    successMessage: 'Complimenti, il tuo conto bancario è configurato e pronto a ricevere rimborsi.',
    successTitle: 'Conto bancario personale aggiunto!',
} satisfies TranslationTable['addPersonalBankAccountPage'];
