/*
 * Supplies the Italian title, search placeholder and profile hint for choosing pronouns.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: 'I tuoi pronomi compaiono sul tuo profilo.',
    placeholderText: 'Cerca per vedere le opzioni',
    pronouns: 'Pronomi',
} satisfies TranslationTable['pronounsPage'];
