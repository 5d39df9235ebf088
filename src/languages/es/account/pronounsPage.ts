/*
 * Provides the Spanish texts for searching pronouns and noting their visibility on the profile.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: 'Tus pronombres se muestran en tu perfil.',
    placeholderText: 'Busca para ver opciones',
    pronouns: 'Pronombres',
} satisfies TranslationTable['pronounsPage'];
