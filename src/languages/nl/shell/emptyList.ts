/*
 * Supplies the Dutch text for a people list with no entries, pointing to the search field above
 * it.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: 'Typ hierboven een naam, e-mailadres of telefoonnummer om iemand te zoeken of uit te nodigen.',
        title: 'Nog niemand hier',
    },
} satisfies TranslationTable['emptyList'];
