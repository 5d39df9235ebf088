/*
 * Holds French log fragments for violations dismissed by hand, written without a subject so that a
 * name can precede them.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'a résolu le doublon',
    },
    rter: {
        manual: 'a marqué ce reçu comme espèces',
    },
} satisfies TranslationTable['violationDismissal'];
