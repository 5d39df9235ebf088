import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: 'Domains',
} satisfies TranslationTable['allSettingsScreen'];
