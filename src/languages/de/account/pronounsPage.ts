/*
 * German heading, search hint and profile note for the screen where pronouns are chosen.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: 'Ihre Pronomen werden in Ihrem Profil angezeigt.',
    placeholderText: 'Suchen, um Optionen zu sehen',
    pronouns: 'Pronomen',
} satisfies TranslationTable['pronounsPage'];
