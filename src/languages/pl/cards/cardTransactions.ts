import type {TranslationTable} from '@src/languages/types';

export const cardTransactions = {
    companySpend: 'Wydatki firmowe',
    notActivated: 'Nieaktywowana',
    outOfPocket: 'Wydatki z własnej kieszeni',
} satisfies TranslationTable['cardTransactions'];
