/*
 * French labels for card transactions: company spend, inactive cards and out-of-pocket spend.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: "Dépenses de l'entreprise",
    notActivated: 'Non activé',
    outOfPocket: 'Dépenses personnelles',
} satisfies TranslationTable['cardTransactions'];
