/*
 * Dutch notice for an action refused because the account is locked.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: 'Je kunt dit niet doen omdat dit account is vergrendeld. Chat met Valetor voor de volgende stappen.',
    title: 'Vergrendeld account',
} satisfies TranslationTable['lockedAccount'];
