/*
 * Provides the Spanish heading and visibility note for the display name.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: 'Nombre',
    isShownOnProfile: 'Este nombre es visible en tu perfil.',
} satisfies TranslationTable['displayNamePage'];
