/*
 * Holds the two Spanish button labels for joining a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Pedir unirse',
    joinNow: 'Únete ahora',
} satisfies TranslationTable['workspace']['workspaceList'];
