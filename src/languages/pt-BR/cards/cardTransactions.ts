/*
 * Labels card transactions as company or out-of-pocket spending, and cards not yet activated.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: 'Gastos da empresa',
    notActivated: 'Não ativado',
    outOfPocket: 'Despesa do próprio bolso',
} satisfies TranslationTable['cardTransactions'];
