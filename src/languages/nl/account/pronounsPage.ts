/*
 * Dutch texts for the page where a member searches for and picks pronouns.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: 'Je voornaamwoorden staan op je profiel.',
    placeholderText: 'Zoek om opties te zien',
    pronouns: 'Voornaamwoorden',
} satisfies TranslationTable['pronounsPage'];
