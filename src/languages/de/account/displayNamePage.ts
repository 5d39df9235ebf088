/*
 * German heading for the display name and a note on where it appears.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: 'Anzeigename',
    isShownOnProfile: 'Ihr Anzeigename wird in Ihrem Profil angezeigt.',
} satisfies TranslationTable['displayNamePage'];
