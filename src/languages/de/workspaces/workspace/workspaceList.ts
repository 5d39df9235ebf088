/*
 * Holds the two German labels for joining a workspace from a list, checked against
 * TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Beitritt anfragen',
    joinNow: 'Jetzt beitreten',
} satisfies TranslationTable['workspace']['workspaceList'];
