/*
 * Polish texts for the page that adds a personal bank account, including the success message and
 * the notice for a duplicate account.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'To konto zostało już dodane.',
    chooseAccountLabel: 'Konto',
    enterPassword: 'Wprowadź hasło do Tallivo',
    successMessage: 'Gratulacje, Twoje konto bankowe jest gotowe do przyjmowania zwrotów kosztów.',
    successTitle: 'Dodano osobiste konto bankowe!',
} satisfies TranslationTable['addPersonalBankAccountPage'];
