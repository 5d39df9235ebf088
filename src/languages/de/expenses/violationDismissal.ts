/*
 * Holds German history phrases for violations a person resolved by hand, worded to follow that
 * person's name.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'hat das Duplikat geklärt',
    },
    rter: {
        manual: 'hat diesen Beleg als Barzahlung markiert',
    },
} satisfies TranslationTable['violationDismissal'];
