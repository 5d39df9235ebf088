/*
 * One Spanish label, 'Dominios', checked against its translation section.
 */
import type {TranslationTable} from '@src/languages/types';

export const allSettingsScreen = {
    domains: 'Dominios',
} satisfies TranslationTable['allSettingsScreen'];
