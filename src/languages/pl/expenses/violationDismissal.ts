/*
 * Supplies the Polish log texts for violations settled by hand, grouped by kind of violation.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'rozwiązano duplikat',
    },
    rter: {
        manual: 'oznaczono ten paragon jako gotówkę',
    },
} satisfies TranslationTable['violationDismissal'];
