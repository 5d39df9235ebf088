/*
 * German labels telling company spend from out-of-pocket spend, plus the not activated state.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: 'Unternehmensausgaben',
    notActivated: 'Nicht aktiviert',
    outOfPocket: 'Ausgaben aus eigener Tasche',
} satisfies TranslationTable['cardTransactions'];
