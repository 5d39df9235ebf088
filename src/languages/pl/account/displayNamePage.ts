/*
 * Polish heading and explanation for the display name shown on a profile.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: 'Wyświetlana nazwa',
    isShownOnProfile: 'Wyświetlana nazwa jest widoczna w Twoim profilu.',
} satisfies TranslationTable['displayNamePage'];
