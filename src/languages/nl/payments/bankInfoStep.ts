/*
 * Labels the bank details step in Dutch. Apart from the account holder description, its strings
 * repeat wording from bankAccount, so edit both places to keep them alike.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: 'Volledige naam van de gemachtigde ondertekenaar',
    accountNumber: 'Rekeningnummer',
    letsDoubleCheck: 'Laten we controleren of alles klopt.',
    thisBankAccount: 'Deze bankrekening wordt gebruikt voor zakelijke betalingen in uw werkruimte',
    whatAreYour: 'Wat zijn de gegevens van uw zakelijke bankrekening?',
} satisfies TranslationTable['bankInfoStep'];
