/*
 * Italian texts for the business bank account details step: the opening question, field labels and
 * the prompt to double-check the entries.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: 'Nome completo del firmatario autorizzato',
    accountNumber: 'Numero di conto',
    letsDoubleCheck: 'Ricontrolliamo che sia tutto a posto.',
    thisBankAccount: 'Questo conto bancario verrà usato per i pagamenti aziendali del tuo spazio di lavoro',
    whatAreYour: 'Quali sono i dati del tuo conto bancario aziendale?',
} satisfies TranslationTable['bankInfoStep'];
