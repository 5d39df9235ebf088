/*
 * Labels in Japanese the accept and decline choices for joining a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: '承認する',
    decline: '辞退する',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
