/*
 * French accept and decline labels for answering a request to join a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Accepter',
    decline: 'Refuser',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
