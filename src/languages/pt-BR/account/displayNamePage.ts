/*
 * Brazilian Portuguese heading and explanation for the display name page.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: 'Nome de exibição',
    isShownOnProfile: 'Seu nome de exibição aparece no seu perfil.',
} satisfies TranslationTable['displayNamePage'];
