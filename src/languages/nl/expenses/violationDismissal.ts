/*
 * Supplies Dutch phrases for violations settled by hand; each needs a name in front.
 */
import type {TranslationTable} from '@src/languages/types';

export const violationDismissal = {
    duplicatedTransaction: {
        manual: 'heeft het duplicaat opgelost',
    },
    rter: {
        manual: 'heeft dit ontvangstbewijs als contant gemarkeerd',
    },
} satisfies TranslationTable['violationDismissal'];
