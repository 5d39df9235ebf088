/*
 * Supplies the Dutch label for domains on the settings screen.
 */
import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: 'Domeinen',
} satisfies TranslationTable['allSettingsScreen'];
