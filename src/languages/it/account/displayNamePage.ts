/*
 * Supplies the Italian heading and hint for the display name shown on the profile.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: 'Nome visualizzato',
    isShownOnProfile: 'Il nome visualizzato compare sul tuo profilo.',
} satisfies TranslationTable['displayNamePage'];
