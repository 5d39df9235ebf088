/*
 * German accept and decline labels for answering a request to join a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Annehmen',
    decline: 'Ablehnen',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
