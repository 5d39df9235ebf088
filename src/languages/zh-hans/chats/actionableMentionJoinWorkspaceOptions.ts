/*
 * Gives the Simplified Chinese labels for accepting or declining, checked against the shared table
 * type.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: '接受',
    decline: '拒绝',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
