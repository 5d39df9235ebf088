/*
 * Gives the Italian labels for company spending, out-of-pocket spending and cards not yet
 * activated.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: 'Spese aziendali',
    notActivated: 'Non attivata',
    outOfPocket: 'Spese anticipate',
} satisfies TranslationTable['cardTransactions'];
