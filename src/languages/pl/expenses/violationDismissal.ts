import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'rozwiązano duplikat',
    },
    rter: {
        manual: 'oznaczył ten paragon jako gotówka',
    },
} satisfies TranslationTable['violationDismissal'];
