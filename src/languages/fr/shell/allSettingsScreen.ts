/*
 * Supplies the French label for the domains entry in settings.
 */
import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: 'Domaines',
} satisfies TranslationTable['allSettingsScreen'];
