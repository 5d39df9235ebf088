import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Akceptuj',
    decline: 'Odrzuć',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
