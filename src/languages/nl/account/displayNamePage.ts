/*
 * Dutch title and explanation for the page with the display name.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: 'Weergavenaam',
    isShownOnProfile: 'Je weergavenaam staat op je profiel.',
} satisfies TranslationTable['displayNamePage'];
