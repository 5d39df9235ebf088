/*
 * Supplies the Brazilian Portuguese label for domains on the settings screen.
 */
import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: 'Domínios',
} satisfies TranslationTable['allSettingsScreen'];
