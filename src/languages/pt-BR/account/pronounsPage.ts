/*
 * Provides the search hint and visibility note for the pronoun picker.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: 'Seus pronomes aparecem no seu perfil.',
    placeholderText: 'Busque para ver as opções',
    pronouns: 'Pronomes',
} satisfies TranslationTable['pronounsPage'];
