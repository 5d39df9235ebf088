/*
 * Italian label for the domains entry in settings.
 */
import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: 'Domini',
} satisfies TranslationTable['allSettingsScreen'];
