/*
 * Labels card transactions in Spanish as company spend, out-of-pocket spend or not activated.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: 'Gastos de empresa',
    notActivated: 'No activada',
    outOfPocket: 'Gastos por cuenta propia',
} satisfies TranslationTable['cardTransactions'];
