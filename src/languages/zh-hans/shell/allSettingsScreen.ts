/*
 * Holds the Chinese label for domains in the settings list.
 */
import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: '域名',
} satisfies TranslationTable['allSettingsScreen'];
