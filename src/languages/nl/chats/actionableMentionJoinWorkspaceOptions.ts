/*
 * Dutch labels for accepting or declining a request to join a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Accepteren',
    decline: 'Weigeren',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
