/*
 * Supplies the Italian messages recorded when someone settles a duplicate or marks a receipt as
 * cash.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'ha risolto il duplicato',
    },
    rter: {
        manual: 'ha contrassegnato questa ricevuta come contante',
    },
} satisfies TranslationTable['violationDismissal'];
