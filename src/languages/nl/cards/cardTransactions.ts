/*
 * Dutch labels that tell company spend, out-of-pocket spend and a not-activated state apart.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: 'Bedrijfskosten',
    notActivated: 'Niet geactiveerd',
    outOfPocket: 'Uit eigen zak betaald',
} satisfies TranslationTable['cardTransactions'];
