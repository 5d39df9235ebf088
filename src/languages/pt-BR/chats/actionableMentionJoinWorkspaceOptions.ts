/*
 * Supplies the Portuguese accept and decline labels for a workspace join prompt.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Aceitar',
    decline: 'Recusar',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
