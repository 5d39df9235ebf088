/*
 * Japanese label for the domains entry in the settings.
 */
import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: 'ドメイン',
} satisfies TranslationTable['allSettingsScreen'];
