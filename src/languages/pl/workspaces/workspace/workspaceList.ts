/*
 * Polish button labels for joining a workspace or asking to join.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Poproś o dołączenie',
    joinNow: 'Dołącz teraz',
} satisfies TranslationTable['workspace']['workspaceList'];
