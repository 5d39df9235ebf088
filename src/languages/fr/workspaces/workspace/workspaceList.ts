/*
 * Provides two French button-style texts for joining a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Demander à rejoindre',
    joinNow: 'Rejoignez maintenant',
} satisfies TranslationTable['workspace']['workspaceList'];
