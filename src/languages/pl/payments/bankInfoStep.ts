/*
 * Polish texts for entering and checking the company's bank account. The account is described as
 * the one used for business payments in the workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: 'Imię i nazwisko osoby upoważnionej do podpisu',
    accountNumber: 'Numer konta',
    letsDoubleCheck: 'Sprawdźmy jeszcze raz, czy wszystko się zgadza.',
    thisBankAccount: 'To konto bankowe będzie używane do płatności firmowych w Twojej przestrzeni roboczej',
    whatAreYour: 'Jakie są dane Twojego firmowego konta bankowego?',
} satisfies TranslationTable['bankInfoStep'];
