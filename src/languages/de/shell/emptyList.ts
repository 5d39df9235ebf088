/*
 * German title and hint for a people list with no entries, telling the user what to type to find
 * or invite someone.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: 'Geben Sie oben einen Namen, eine E-Mail-Adresse oder eine Telefonnummer ein, um jemanden zu finden oder einzuladen.',
        title: 'Noch niemand hier',
    },
} satisfies TranslationTable['emptyList'];
